import { useEffect, useState } from 'preact/hooks';
import { LinkRow } from '../../kit/links';
import pictures from '../site.pictures.json';
import { countNewAnswers } from './askedQuestions';
import '../site.css';

/** Leads to the page of notes and suggestions, and tells when an answer has come. */
export function ASK_CARD() {
  const [count, setCount] = useState(0);
  useEffect(() => {
    countNewAnswers().then(setCount);
  }, []);
  return (
    <LinkRow
      to="/consult"
      name={<>ملاحظات واقتراحات {count > 0 && <b class="site-new">{`ردود جديدة: ${count}`}</b>}</>}
      line="ملاحظة أو اقتراح عن التطبيق نفسه. الرد مش فوري، وده مش مكان سؤال صحي."
      picture={pictures['/consult']}
    />
  );
}
