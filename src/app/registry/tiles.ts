import type { HubDisease } from '../../catalogue/data/hubDiseases';
import type { ConditionRecord } from '../../catalogue/data/types';
import { findDisease } from '../../catalogue/diseaseCatalogue';
import { hubDiseaseTexts } from './data/hubs';

/** A page as lists name it. */
export interface PageTile {
  to: string;
  label: string;
  hint: string;
}

export const tile = (to: string, label: string, hint: string): PageTile => ({ to, label, hint });

export const conditionRoute = ({ id }: { id: string }) => `/cx/${id}`;
export const diseaseRoute = ({ id }: { id: string }) => `/d/${id}`;

export const conditionTile = (condition: ConditionRecord) =>
  tile(conditionRoute(condition), condition.name, condition.hint);
export const hubDiseaseTile = (disease: HubDisease) => tile(diseaseRoute(disease), disease.label, 'صفحة المرض');

const longestHint = 65;

/** A summary as far as a tile has room for it. */
export const hintOfSummary = (summary: string): string =>
  summary.length > longestHint ? `${summary.slice(0, longestHint - 3)}...` : summary;

/** A disease that some hub links to. Any other route has no tile. */
export function linkedDiseaseTile(route: string): PageTile | undefined {
  const ownTexts = hubDiseaseTexts[route];
  if (ownTexts) return tile(route, ...ownTexts);
  const disease = route.startsWith('/d/') ? findDisease(route.slice(3)) : undefined;
  return disease && tile(route, disease.name, hintOfSummary(disease.summary));
}
