import '../catalogue.css';
import { LinkRow } from '../../kit/links';

/** A disease as lists show it. */
export interface DiseaseLink {
  to: string;
  name: string;
  line: string;
  picture: string;
}

/** A row that leads to the page of a disease. A long line is cut: the page has it whole. */
export function DiseaseRow({ line, ...link }: DiseaseLink) {
  return <LinkRow {...link} line={<span class="dz-clamp">{line}</span>} />;
}
