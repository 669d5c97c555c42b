import { Search, Siren } from 'lucide-preact';
import { useState } from 'preact/hooks';
import { PageTitle } from '../../kit/PageTitle';
import { appDescription } from '../../lib/appInfo';
import { storageGet } from '../../services/stores/storage';
import { CardLink } from '../home/CardLink';
import { laterPart } from '../home/laterPart';
import { Invitation } from './InfoLine';
import './today.css';

/** Where to search, and where help is. */
function Finder({ lit }: { lit: boolean }) {
  return (
    <nav class="dz-duo" aria-label="بحث وطوارئ">
      <CardLink
        to="/search"
        name={
          <>
            <Search aria-hidden="true" /> بحث
          </>
        }
        line="مرض أو عرض أو تطعيم"
        tone={lit ? 'is-lit' : undefined}
      />
      <CardLink
        to="/emergency"
        name={
          <>
            <Siren aria-hidden="true" /> طوارئ
          </>
        }
        line="إسعاف ١٢٣ وإسعافات أولية"
        tone="is-danger"
      />
    </nav>
  );
}

const LaterCards = laterPart(async () => (await import('./TodayCards')).TodayCards);
const TodayMedicines = laterPart(async () => (await import('./TodayMedicines')).TodayMedicines);

/** Somebody wrote down when a medicine is taken. The stores that know more come with the card that needs them. */
const hasMedicineTimes = () =>
  ['kirot-meds-v1', 'kirot-ptools-v1', 'kirot-children-v2'].some((key) =>
    /"(times":\["|rt":"|next":")[^"]/.test(storageGet(key)),
  );

/**
 * The first screen: what this day needs. The next dose is lit; without one the search is. What stands further down
 * comes a moment later, so that this much opens at once.
 */
export function TodayPage() {
  const [hasMedicines] = useState(hasMedicineTimes);
  const [hasNext, setNext] = useState(hasMedicines);
  const isNew = !hasMedicines && !storageGet('kirot-readings-v1');

  return (
    <div class="dz-flow">
      <PageTitle>اليوم</PageTitle>
      {isNew && <p class="dz-wp">{appDescription}</p>}
      {hasMedicines && <TodayMedicines onNext={setNext} />}
      <Finder lit={!hasNext} />
      {!hasMedicines && <Invitation before="سجّلي أدويتك في" to="/meds?at=new-medicine" page="مواعيد الدواء" />}
      <LaterCards />
    </div>
  );
}
