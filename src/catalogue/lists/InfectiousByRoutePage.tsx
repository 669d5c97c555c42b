import { useState } from 'preact/hooks';
import { PageEndNote, SectionCard, SourceLine } from '../../kit/blocks';
import { PageTitle } from '../../kit/PageTitle';
import { ChipChoice } from './ChipChoice';
import { DiseaseRow } from './DiseaseRow';
import type infectionRoutes from './infectionRoutes.built';

type InfectionRoute = (typeof infectionRoutes)[number];

const RoutePicture = ({ route, class: className }: { route: InfectionRoute; class: string }) => (
  <img class={className} src={route.illustration} alt="" loading="lazy" decoding="async" />
);

/** Infectious diseases by the way in which they spread. */
export function InfectiousByRoutePage({ data }: { data: readonly InfectionRoute[] }) {
  const [chosen, setChosen] = useState<string>();
  const route = data.find(({ key }) => key === chosen);
  const chips = data.map((one) => ({ ...one, picture: <RoutePicture route={one} class="dz-ni" /> }));
  return (
    <>
      <PageTitle>الأمراض المعدية بطريقة العدوى</PageTitle>
      <ChipChoice chips={chips} chosen={chosen} onChoose={setChosen} back="كل طرق الانتقال" />
      {route && (
        <SectionCard label="طريقة الانتقال" heading={`${route.label} (${route.diseases.length})`}>
          <RoutePicture route={route} class="dz-subicon" />
          {route.diseases.map((disease) => (
            <DiseaseRow key={disease.to} {...disease} />
          ))}
        </SectionCard>
      )}
      <SourceLine>المعلومات من صحائف حقائق منظمة الصحة العالمية، بصياغتي المبسطة وليست مراجعة سريرية.</SourceLine>
      <PageEndNote />
    </>
  );
}
