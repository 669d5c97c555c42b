import { useEffect, useState } from 'preact/hooks';
import { useFirstPageDrawn } from '../kit/Below';
import { appName, appTagline } from '../lib/appInfo';
import { arabicMonthNames, arabicWeekdayNames, clockLabel } from '../lib/dateText';
import { hijriDateOfDay, hijriDateText } from '../lib/hijri';
import { isByCalendarAlone } from '../worship/sighting';
import { EverydayScene } from './header/EverydayScene';
import { occasionGreetings } from './header/greetings';
import { type OccasionId, occasionOfDay, occasionReferenceDate } from './season/occasions';
import { type PartLoader, useLoaded } from './season/useLoaded';
import './header/header.css';

/** The pictures of special days come when their day does. */
const occasionArt: Readonly<Record<OccasionId, PartLoader<{ date: Date }>>> = {
  ramadan: async () => (await import('./header/scenes/Ramadan')).Ramadan,
  fitr: async () => (await import('./header/scenes/Fitr')).Fitr,
  adha: async () => (await import('./header/scenes/Adha')).Adha,
  mawlid: async () => (await import('./header/scenes/Mawlid')).Mawlid,
  'hijri-new-year': async () => (await import('./header/scenes/HijriNewYear')).HijriNewYear,
  'gregorian-new-year': async () => (await import('./header/scenes/GregorianNewYear')).GregorianNewYear,
  'coptic-christmas': async () => (await import('./header/scenes/CopticChristmas')).CopticChristmas,
  'sham-el-nessim': async () => (await import('./header/scenes/ShamElNessim')).ShamElNessim,
};

const minuteOf = (date: Date) => Math.floor(Number(date) / 60_000);

/** The present, at most 15 seconds late. The header is drawn anew only when it would say something else. */
function useReferenceDate(): Date {
  const [date, setDate] = useState(occasionReferenceDate);
  useEffect(() => {
    const look = (shown: Date) => {
      const now = occasionReferenceDate();
      return minuteOf(now) === minuteOf(shown) ? shown : now;
    };
    const timer = setInterval(() => setDate(look), 15_000);
    return () => clearInterval(timer);
  }, []);
  return date;
}

export function SeasonalHeader() {
  const date = useReferenceDate();
  const occasion = occasionOfDay(date);
  const hijri = hijriDateOfDay(date);
  // The words first: on a slow phone the picture behind them would hold up the page.
  const isDrawn = useFirstPageDrawn();
  const art = useLoaded(occasion && occasionArt[occasion]);
  // The colours of the words change together with the ground behind them.
  const Scene = isDrawn ? art : null;
  return (
    <header class={occasion ? 'shdr is-special' : 'shdr'} data-occ={Scene ? occasion : 'everyday'}>
      {isDrawn && (Scene ? <Scene date={date} /> : <EverydayScene />)}
      <div class="hc">
        {occasion && <p class="pill">{occasionGreetings[occasion](hijri.d)}</p>}
        <div class="lockup dz-logo">
          <strong>{appName}</strong>
          <span>{appTagline}</span>
        </div>
        <div class="zones">
          <div class="z">
            <small>ميلادي</small>
            <span>{arabicWeekdayNames[date.getDay()]}</span>
            <span>{`${date.getDate()} ${arabicMonthNames[date.getMonth()]} ${date.getFullYear()}`}</span>
          </div>
          <div class="z z-hij">
            <small>{isByCalendarAlone(hijri) ? 'هجري، حسب التقويم' : 'هجري'}</small>
            <span>{hijriDateText(date)}</span>
            <time>{clockLabel(date.getHours(), date.getMinutes())}</time>
          </div>
        </div>
      </div>
    </header>
  );
}
