import { render, type VNode } from 'preact';
import { useCallback, useEffect, useRef } from 'preact/hooks';
import './log.css';

/** Pictures and faces of a fresh sheet need a moment. */
const drawingMs = 300;
const longestMs = 60_000;
/**
 * Whoever touches the page again has left the print dialog. `afterprint` does not tell: Safari sends it whenever the dialog
 * has drawn the sheet, which it does anew for another paper, and the shell never does.
 */
const signsOfReturn = ['pointerdown', 'keydown'];

/**
 * Prints one sheet and nothing of the page. The sheet stands in the document, unseen, for as long as printing takes; a
 * page that is left takes it along at once, so the next print is its own.
 */
export function usePrintSheet(sheet: () => VNode, id = 'rec-print', mark = 'printing-rec'): () => void {
  const end = useRef<() => void>(undefined);
  const draw = useRef(sheet);
  draw.current = sheet;
  useEffect(() => () => end.current?.(), []);

  return useCallback(() => {
    end.current?.();
    const paper = document.createElement('div');
    paper.id = id;
    paper.className = 'dz-paper';
    paper.dir = 'rtl';
    render(draw.current(), paper);
    document.body.append(paper);
    document.body.classList.add('is-printing-sheet', mark);

    const print = () => {
      for (const sign of signsOfReturn) addEventListener(sign, finish);
      if (window.KirotNative?.print) window.KirotNative.print();
      else window.print();
    };
    const timers = [setTimeout(print, drawingMs), setTimeout(() => end.current?.(), longestMs)];
    const finish = () => {
      end.current = undefined;
      timers.forEach(clearTimeout);
      for (const sign of signsOfReturn) removeEventListener(sign, finish);
      document.body.classList.remove('is-printing-sheet', mark);
      render(null, paper);
      paper.remove();
    };
    end.current = finish;
  }, [id, mark]);
}
