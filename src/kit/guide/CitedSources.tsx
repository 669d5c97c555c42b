import { SourceLine } from '../blocks';
import { ExternalLink, OutboundLink } from '../links';
import { type SourceId, sources } from '../sources';

interface CitedSourcesProps {
  ids: readonly SourceId[];
  before?: string;
}

/** An English caption keeps its own order inside the Arabic line. */
function CitedSource({ id }: { id: SourceId }) {
  const { url, label } = sources[id];
  const Link = /[ء-ي]/.test(label) ? OutboundLink : ExternalLink;
  return <Link href={url}>{label}</Link>;
}

/** The outside pages that a text rests on, in one line. */
export function CitedSources({ ids, before = 'المصدر:' }: CitedSourcesProps) {
  return (
    <SourceLine>
      {before}{' '}
      {ids.map((id, at) => (
        <span key={id}>
          {at > 0 && ' · '}
          <CitedSource id={id} />
        </span>
      ))}
    </SourceLine>
  );
}
