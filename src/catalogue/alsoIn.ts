import type { Condition, Disease } from './illness';

type Place = Pick<Condition, 'hint' | 'hub' | 'category' | 'kicker'> & { name?: string };

const sentencesOf = (text: string) => text.split(/(?<=[.؟]) /);

/** The page of a disease that a hub of conditions lists as well. What is put right in one text is right on both pages. */
export function alsoIn(place: Place, disease: Disease): Condition {
  const { name, summary, symptoms, spread, treatment, home, first, seek, sources } = disease;
  return {
    name,
    ...place,
    intro: summary,
    symptoms,
    ...(spread && { causes: sentencesOf(spread.text), headings: { causes: 'بتنتقل إزاي' } }),
    treatment: sentencesOf(treatment),
    living: home ? [...home.steps, ...home.not, home.howLong] : sentencesOf(disease.prevention),
    ...(first && { first }),
    seek,
    sources: [...sources, ...(home?.sources ?? [])],
  };
}
