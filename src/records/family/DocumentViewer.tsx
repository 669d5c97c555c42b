import { useEffect, useMemo, useState } from 'preact/hooks';
import { PaperDialog, PaperPhoto } from '../../kit/log/PaperDialog';
import { UserText } from '../../kit/UserText';
import { fileOf } from '../../services/phone/files';
import { paperKey, usePaper } from '../../services/stores/papers';
import type { FamilyDocument } from './familyFiles';
import { paperIsElsewhere, TakeOutButton } from './TakeOutButton';

/** Many phones draw no PDF inside a page: there it opens in the phone's own reader. */
const drawsPdf = () => (navigator as { pdfViewerEnabled?: boolean }).pdfViewerEnabled !== false;

function PdfFrame({ paper }: { paper: FamilyDocument }) {
  const [address, setAddress] = useState('');
  useEffect(() => {
    const made = URL.createObjectURL(fileOf(paper));
    setAddress(made);
    return () => URL.revokeObjectURL(made);
  }, [paper]);
  return address ? <iframe class="dz-pdf" src={address} title={paper.title || paper.cat} /> : null;
}

function Content({ paper }: { paper: FamilyDocument }) {
  if (paper.kind === 'image') return <PaperPhoto src={paper.data} alt={paper.title || paper.cat} />;
  if (drawsPdf()) return <PdfFrame paper={paper} />;
  return <p class="dz-wp">المتصفح ده مش بيعرض PDF جوه الصفحة. تقدري تنزلي الملف وتفتحيه من الموبايل.</p>;
}

interface DocumentViewerProps {
  who: string;
  paper: FamilyDocument;
  onClose: () => void;
}

/** One paper over the whole screen. */
export function DocumentViewer({ who, paper, onClose }: DocumentViewerProps) {
  const kept = usePaper(paperKey(who, paper.id));
  const data = paper.data || kept;
  const shown = useMemo(() => ({ ...paper, data: data ?? '' }), [paper, data]);
  return (
    <PaperDialog
      label={paper.title || paper.cat}
      onClose={onClose}
      actions={paper.kind !== 'image' && <TakeOutButton who={who} paper={paper} look="dz-btn is-quiet" />}
    >
      <h2>
        {paper.cat} — <UserText>{paper.title}</UserText>
      </h2>
      {data && <Content paper={shown} />}
      {data === '' && <p class="dz-wp">{paperIsElsewhere}</p>}
    </PaperDialog>
  );
}
