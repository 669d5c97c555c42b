import { hijriDateOfDay } from '../lib/hijri';
import { type PrayerId, type PrayerMethod, prayerMethodAngles } from './data/prayerMethods';
import { acosDegClamped, acotDeg, asinDeg, atan2Deg, cosDeg, floorModulo, sinDeg, tanDeg } from './degrees';
import { egyptOffsetHours } from './egyptClock';

/** Hours of the place's own clock; they may lie before 0 or after 24. */
export type PrayerDayHours = Record<PrayerId, number>;

const minuteMs = 60_000;
const hourMs = 60 * minuteMs;
const dayMs = 24 * hourMs;
/** The Julian day of the epoch, and of the noon from which the sun's formulas count. */
const julianDayOfEpoch = 2_440_587.5;
const julianDayOfJ2000 = 2_451_545;
/** The sun's rim, and the bending of its light, at the horizon. */
const horizonDegrees = 0.833;

/** Where the sun stands: its declination, and how far the sundial runs ahead of the clock. */
function sunOn(days: number): { declination: number; equationOfTimeHours: number } {
  const anomaly = 357.529 + 0.98560028 * days;
  const meanLongitude = 280.459 + 0.98564736 * days;
  const longitude = meanLongitude + 1.915 * sinDeg(anomaly) + 0.02 * sinDeg(2 * anomaly);
  const obliquity = 23.439 - 0.00000036 * days;
  const rightAscensionHours = floorModulo(atan2Deg(cosDeg(obliquity) * sinDeg(longitude), cosDeg(longitude)), 360) / 15;
  const ahead = meanLongitude / 15 - rightAscensionHours;
  return {
    declination: asinDeg(sinDeg(obliquity) * sinDeg(longitude)),
    equationOfTimeHours: ahead - 24 * Math.round(ahead / 24),
  };
}

const clocks = new Map<string, Intl.DateTimeFormat>();

/** What the clocks of a zone show, as if they stood in Greenwich. Asked part by part: old browsers name no offsets. */
function clockOf(zone: string, instant: Date): number {
  const fields = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;
  const clock = clocks.get(zone) ?? new Intl.DateTimeFormat('en-US', { ...fields, timeZone: zone, hourCycle: 'h23' });
  clocks.set(zone, clock);
  const parts = new Map(clock.formatToParts(instant).map(({ type, value }) => [type, Number(value)]));
  const part = (name: Intl.DateTimeFormatPartTypes) => parts.get(name) ?? Number.NaN;
  return Date.UTC(part('year'), part('month') - 1, part('day'), part('hour'), part('minute'));
}

/** The zone's offset from UTC at an instant, in hours. Without a zone, or with an unknown one, the device's own. */
export function zoneOffsetHours(instant: Date, zone?: string | null): number {
  const egypt = zone === 'Africa/Cairo' && egyptOffsetHours(instant);
  if (egypt) return egypt;
  if (zone) {
    try {
      return (clockOf(zone, instant) - Math.floor(instant.getTime() / minuteMs) * minuteMs) / hourMs;
    } catch {
      // The device does not know this zone.
    }
  }
  return -instant.getTimezoneOffset() / 60;
}

/** When the place's clock shows noon on a calendar day, wherever the device stands. */
export function noonAt(day: Date, zone?: string | null): Date {
  const utcNoon = Date.UTC(day.getFullYear(), day.getMonth(), day.getDate(), 12);
  const nearby = new Date(utcNoon - zoneOffsetHours(new Date(utcNoon), zone) * hourMs);
  return new Date(utcNoon - zoneOffsetHours(nearby, zone) * hourMs);
}

/** In Ramadan Saudi Arabia calls to isha half an hour later. Its neighbours, who have the same method, do not. */
const ramadanMinutes = (date: Date, zone?: string | null) =>
  zone === 'Asia/Riyadh' && hijriDateOfDay(date).m === 9 ? 30 : 0;

/** The six times of a calendar day at a place, by the clock that it keeps at noon. */
export function computePrayerTimes(
  date: Date,
  latitude: number,
  longitude: number,
  method: string,
  zone?: string | null,
): PrayerDayHours {
  const localNoon = noonAt(date, zone);
  const days = localNoon.getTime() / dayMs + julianDayOfEpoch - longitude / 360 - julianDayOfJ2000;
  const { declination, equationOfTimeHours } = sunOn(days);
  const noon = 12 + zoneOffsetHours(localNoon, zone) - longitude / 15 - equationOfTimeHours;
  /** Hours between noon and the moment when the sun stands at an altitude. */
  const hoursToAltitude = (altitude: number) =>
    acosDegClamped(
      (sinDeg(altitude) - sinDeg(declination) * sinDeg(latitude)) / (cosDeg(declination) * cosDeg(latitude)),
    ) / 15;

  const angles = prayerMethodAngles[method as PrayerMethod] ?? prayerMethodAngles.egypt;
  // A full minute: nobody breaks the fast by a clock that shows the minute in which the sun is still setting.
  const maghrib = Math.ceil((noon + hoursToAltitude(-horizonDegrees)) * 60) / 60;
  return {
    fajr: noon - hoursToAltitude(-angles.fajr),
    sunrise: noon - hoursToAltitude(-horizonDegrees),
    dhuhr: noon,
    // A shadow as long as its object and its noon shadow together
    asr: noon + hoursToAltitude(acotDeg(1 + tanDeg(Math.abs(latitude - declination)))),
    maghrib,
    isha:
      angles.isha === null
        ? maghrib + (angles.ishaMinutes + ramadanMinutes(date, zone)) / 60
        : noon + hoursToAltitude(-angles.isha),
  };
}
