import { mensHealthCategories, womensHealthCategories } from '../../../catalogue/data/healthCategories';
import type { DiseaseRecord, HubCategory } from '../../../catalogue/data/types';
import { diseaseCatalogue } from '../../../catalogue/diseaseCatalogue';
import { hubFamilies } from '../../../catalogue/hubFamilies';
import { childrenDoctor, familyDoctors, generalDoctor, reproductiveDoctors } from './symptomDoctors';

/** A page of one sex only. */
export type SexFlag = 'f' | 'm';

const linksOf = (categories: readonly HubCategory[]) => new Set(categories.flatMap(({ links = [] }) => links));
const womensLinks = linksOf(womensHealthCategories);
const mensLinks = linksOf(mensHealthCategories);

function sexOfRoute(route: string): SexFlag | undefined {
  if (womensLinks.has(route) === mensLinks.has(route)) return undefined;
  return womensLinks.has(route) ? 'f' : 'm';
}

/** Diseases of the women's page that concern men and children too. */
const notOnlyWomens = ['sti', 'infert', 'fp', 'uti', 'childfeed'];

const isWomens = ({ id, wsub, ages }: DiseaseRecord) =>
  !notOnlyWomens.includes(id) &&
  (wsub === 'الحمل والولادة' || (ages.length > 0 && ages.every((label) => label === 'النساء')));

/** The women's hub also lists what men and babies have, such as thrush: that alone makes no page a women's page. */
function sexOfDisease(disease: DiseaseRecord): SexFlag | undefined {
  if (sexOfRoute(`/d/${disease.id}`) === 'm') return 'm';
  return isWomens(disease) ? 'f' : undefined;
}

export interface SymptomPage {
  route: string;
  name: string;
  cat: string | undefined;
  doc: string;
  symptoms: readonly string[];
  g: SexFlag | undefined;
}

const diseasePages = (): SymptomPage[] =>
  diseaseCatalogue.map((disease) => {
    const { id, name, cat, symptoms } = disease;
    const doc = cat === 'الأطفال' ? childrenDoctor : generalDoctor;
    return { route: `/d/${id}`, name, cat, doc, symptoms, g: sexOfDisease(disease) };
  });

const conditionPages = (): SymptomPage[] =>
  hubFamilies.flatMap((family) =>
    family.conditions.map(({ id, name, kicker, symptoms }) => {
      const route = `/cx/${id}`;
      const g = sexOfRoute(route);
      const doc = family.id === 'health' && g ? reproductiveDoctors[g] : familyDoctors[family.id];
      return { route, name, cat: kicker, doc, symptoms, g };
    }),
  );

/** The pages that list symptoms, in the order of their catalogues. */
export default [...diseasePages(), ...conditionPages()];
