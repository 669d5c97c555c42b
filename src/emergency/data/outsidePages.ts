import type { GuideSource } from '../../kit/guide/guide';
import { type SourceId, sources } from '../../kit/sources';

/** Outside pages as guides cite them: by their whole caption. */
export const outsidePages = <Id extends SourceId>(...ids: Id[]) =>
  Object.fromEntries(
    ids.map((id) => [id, { org: sources[id].label, title: sources[id].label, url: sources[id].url }]),
  ) as Record<Id, GuideSource>;
