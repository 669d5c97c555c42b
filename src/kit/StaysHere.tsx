import { Fragment } from 'preact';
import { type Keepsakes, namesOf } from '../services/backup/keepsakes';
import { PageLink } from './links';

/** Names what no file of records takes along, and leads to where it is saved. Nothing on a phone that has none of it. */
export function StaysHere({ kept = {} }: { kept: Keepsakes | undefined }) {
  const names = namesOf(kept);
  if (names.length === 0) return null;
  return (
    <p class="dz-callout is-note">
      دي مش بتدخل في النسخة، وموجودة على الموبايل ده بس:{' '}
      {names.map(([page, name], at) => (
        <Fragment key={page}>
          {at > 0 && '، '}
          <PageLink to={page}>{name}</PageLink>
        </Fragment>
      ))}
      . احفظيها كملفات من صفحتها.
    </p>
  );
}
