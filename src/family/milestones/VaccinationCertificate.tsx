import { useEffect, useRef, useState } from 'preact/hooks';
import { usePrintSheet } from '../../kit/log/usePrintSheet';
import type { ChildRecord } from '../../records/childRecord';
import { shareCanvasPng } from '../picture';
import { useIsOpen } from '../useIsOpen';
import { drawVaccinationCertificate } from './drawVaccinationCertificate';
import { VaccinationSheet } from './VaccinationSheet';
import { starsLine, vaccineStars } from './vaccinationCertificate';

const canPrint = () => !window.KirotNative && typeof window.print === 'function';

/** The vaccinations of one child, to print or to keep as a picture. */
export function CERT({ c }: { c: ChildRecord }) {
  const [picture, setPicture] = useState('');
  const [message, setMessage] = useState('');
  const [working, setWorking] = useState(false);
  const [explains, setExplains] = useState(false);
  const isOpen = useIsOpen();
  const print = usePrintSheet(() => <VaccinationSheet child={c} />, 'cert-print', 'printing-cert');
  const { percent } = vaccineStars(c);

  const draw = async (): Promise<HTMLCanvasElement | undefined> => {
    const canvas = await drawVaccinationCertificate(c);
    if (!isOpen()) return undefined;
    setPicture(canvas.toDataURL('image/png'));
    return canvas;
  };
  const press = (then?: (canvas: HTMLCanvasElement) => Promise<void>) => async () => {
    setWorking(true);
    setMessage('');
    try {
      const canvas = await draw();
      if (canvas) await then?.(canvas);
    } catch {
      setMessage('الصورة مش جاهزة.');
    }
    setWorking(false);
  };

  // A picture that is shown says what the record says.
  const drawAgain = useRef<() => void>(undefined);
  drawAgain.current = () => {
    if (picture) draw().catch(() => setPicture(''));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: another record, another picture
  useEffect(() => drawAgain.current?.(), [c]);

  return (
    <section class="dz-sec">
      <h2>شهادة تطعيمات</h2>
      <p class="dz-wp">
        شهادة فيها كل تطعيمات الطفل اللي إنتي سجلتيها وتواريخها، تتطبع أو تتحفظ صورة وتاخديها معاكي للوحدة الصحية أو
        الدكتور.
      </p>
      <div class="dz-certified">
        <b>{starsLine(c)}</b>
        <div class="dz-bar" aria-hidden="true">
          <span style={{ inlineSize: `${percent}%` }} />
        </div>
      </div>
      <p class="dz-small">
        الشهادة دي من تسجيلاتك إنتي، مش شهادة رسمية. الشهادة الرسمية بتتصدر من الوحدة الصحية أو مكتب الصحة.
      </p>
      <div class="dz-actions">
        {canPrint() && (
          <button type="button" class="dz-btn" onClick={print}>
            طباعة / PDF
          </button>
        )}
        <button
          type="button"
          class={canPrint() ? 'dz-btn is-quiet' : 'dz-btn'}
          disabled={working}
          onClick={press((canvas) =>
            shareCanvasPng(canvas, 'vaccination-certificate.png', setMessage, 'شهادة تطعيمات'),
          )}
        >
          حفظ كصورة
        </button>
        <button type="button" class="dz-btn is-quiet" disabled={working} onClick={press()}>
          تحديث
        </button>
        <button type="button" class="dz-btn is-quiet" aria-expanded={explains} onClick={() => setExplains(!explains)}>
          {explains ? 'اقفلي الشرح' : 'إيه ده؟'}
        </button>
      </div>
      <p class="dz-status" role="status">
        {message}
      </p>
      {picture && <img class="dz-picture" src={picture} alt={`شهادة تطعيمات ${c.name}`} data-user="" />}
      {explains && (
        <>
          <h3 class="dz-sh">الشهادة دي بتتجمع إزاي؟</h3>
          <p class="dz-wp">
            من التطعيمات اللي إنتي سجلتيها في صفحة «نجوم التطعيمات». أي تطعيم مسجل بيظهر بتاريخه، واللي مش مسجل بيظهر
            «غير مسجّلة».
          </p>
          <h3 class="dz-sh">مش شهادة رسمية</h3>
          <p class="dz-wp">
            التطبيق مش جهة إصدار. الشهادة الرسمية بتتصدر من الوحدة الصحية أو مكتب الصحة، والمواعيد هنا تقريبية وممكن
            تختلف — أكدي مع الوحدة.
          </p>
        </>
      )}
    </section>
  );
}
