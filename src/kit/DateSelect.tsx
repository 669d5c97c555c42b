import type { CSSProperties } from 'preact';
import { useEffect, useRef, useState } from 'preact/hooks';
import { daysInMonth } from '../lib/dates';
import { arabicMonthNames, clockLabel, parseDateParts } from '../lib/dateText';
import { padTwoDigits } from '../lib/digits';

/** Callers read a change as they read a text field's event. */
export interface DateChange {
  target: { value: string };
  currentTarget: { value: string };
}

const changeTo = (value: string): DateChange => ({ target: { value }, currentTarget: { value } });
const withoutWidth = ({ width, inlineSize, ...style }: CSSProperties = {}): CSSProperties => style;

export interface DateSelectProps {
  /** 'YYYY-MM-DD' or ''. */
  value: string;
  onChange: (change: DateChange) => void;
  style?: CSSProperties;
  /** Dates or years that limit the list of years. */
  min?: string;
  max?: string;
  /** How many years lie ahead in the list. */
  ahead?: number;
  disabled?: boolean;
  /** Month and year are enough: the day is then the last one, until somebody chooses another. */
  wholeMonth?: boolean | undefined;
  /** What was chosen beside it is lost without a date. */
  isBegun?: boolean;
  id?: string;
  required?: boolean;
  'aria-label'?: string;
}

/** A form without a button has no other place to say what a choice still lacks, or has become. */
const Note = ({ children }: { children: string }) => (
  <small class={children ? 'dz-small' : 'dz-unseen'} aria-live="polite">
    {children}
  </small>
);

const yearOf = (text: string | undefined) => Number(/^\d{4}/.exec(text ?? '')?.[0]) || undefined;

/** The years to choose from, the latest first. A chosen year outside the range stays at the end. */
export function yearOptions(
  min: string | undefined,
  max: string | undefined,
  chosen: string,
  thisYear: number,
  ahead = 5,
): string[] {
  const top = Math.min(yearOf(max) ?? thisYear + ahead, thisYear + ahead);
  const bottom = yearOf(min) ?? thisYear - 100;
  const years = Array.from({ length: Math.max(0, top - bottom + 1) }, (_, at) => String(top - at));
  return chosen && !years.includes(chosen) ? [...years, chosen] : years;
}

/** Three lists for day, month and year. A half-made choice is kept here: the value changes only with a whole date. */
export function DateSelect(props: DateSelectProps) {
  const { value, onChange, style, min, max, ahead, disabled, wholeMonth, isBegun, id, required, ...rest } = props;
  const [parts, setParts] = useState(() => parseDateParts(value));
  const [year, month, day] = parts;
  /** The day as it was chosen, where its month may be too short for it: whoever corrects the month still means that day. */
  const chosenDay = useRef({ sent: '', day: '' });

  useEffect(() => {
    const given = parseDateParts(value);
    if (given[0]) setParts(given);
    else if (!value) setParts((kept) => (kept.every(Boolean) ? ['', '', ''] : kept));
  }, [value]);

  const choose = (at: 0 | 1 | 2, part: string) => {
    const next: [string, string, string] = [...parts];
    next[at] = part;
    if (at !== 2 && value && chosenDay.current.sent === value) next[2] = chosenDay.current.day;
    const isLastDay = !day || Number(day) === daysInMonth(Number(year), Number(month));
    if (wholeMonth && at !== 2 && isLastDay && next[0] && next[1]) next[2] = '31';
    if (next.every(Boolean)) {
      const day = next[2];
      next[2] = String(Math.min(Number(day), daysInMonth(Number(next[0]), Number(next[1]))));
      const sent = `${next[0].padStart(4, '0')}-${padTwoDigits(next[1])}-${padTwoDigits(next[2])}`;
      chosenDay.current = { sent, day };
      onChange(changeTo(sent));
    } else if (value) onChange(changeTo(''));
    setParts(next);
  };

  const days = Array.from({ length: 31 }, (_, at) => String(at + 1));
  const lists = [
    { at: 2, label: 'اليوم', empty: 'يوم', chosen: day, options: days.map((text) => [text, text]) },
    {
      at: 1,
      label: 'الشهر',
      empty: 'شهر',
      chosen: month,
      options: arabicMonthNames.map((name, index) => [String(index + 1), name]),
    },
    {
      at: 0,
      label: 'السنة',
      empty: 'سنة',
      chosen: year,
      options: yearOptions(min, max, year, new Date().getFullYear(), ahead).map((text) => [text, text]),
    },
  ] as const;
  // The day of a whole month comes by itself.
  const asksForDay = !wholeMonth || (year && month);
  const isMissing = ({ at, chosen }: (typeof lists)[number]) => !chosen && (at !== 2 || asksForDay);
  const missing = isBegun || parts.some(Boolean) ? lists.filter(isMissing) : [];
  const meant = chosenDay.current;
  // Who listens hears of no list that moved.
  const isShortened = !wholeMonth && value && meant.sent === value && meant.day !== day;
  const shortened = isShortened ? `الشهر ده آخره يوم ${day}، فاليوم بقى ${day}.` : '';

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere
    <div class="dz-date" role="group" id={id} aria-label={rest['aria-label'] ?? 'التاريخ'}>
      {lists.map(({ at, label, empty, chosen, options }) => (
        <select
          key={at}
          aria-label={label}
          style={withoutWidth(style)}
          disabled={disabled}
          required={at === 2 && required}
          value={chosen}
          onChange={(event) => choose(at, event.currentTarget.value)}
        >
          <option value="">{empty}</option>
          {options.map(([option, text]) => (
            <option key={option} value={option}>
              {text}
            </option>
          ))}
        </select>
      ))}
      <Note>{missing.length > 0 ? `لسه ناقص ${missing.map(({ label }) => label).join(' و')}.` : shortened}</Note>
    </div>
  );
}

const quarterHours = Array.from(
  { length: 96 },
  (_, at) => `${padTwoDigits(Math.floor(at / 4))}:${padTwoDigits((at % 4) * 15)}`,
);

/** The times to choose from: quarter hours, and a stored time between them. */
export function timeOptions(chosen: string): string[] {
  return !chosen || quarterHours.includes(chosen) ? quarterHours : [...quarterHours, chosen].sort();
}

/** A time of the list as people say it: «9:15 ص». */
export function timeLabel(time: string): string {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return clockLabel(hours, minutes);
}

const partsOf = (text: string) => ({ date: text.slice(0, 10), time: text.slice(11, 16) });

export type DateTimeSelectProps = Pick<DateSelectProps, 'value' | 'onChange' | 'style' | 'aria-label'>;

/** A date and a time, 'YYYY-MM-DDTHH:MM'. One without the other is kept here and not sent. */
export function DateTimeSelect({ value, onChange, style, ...rest }: DateTimeSelectProps) {
  const [{ date, time }, setParts] = useState(() => partsOf(value));
  useEffect(() => setParts(partsOf(value)), [value]);

  const choose = (next: { date: string; time: string }) => {
    setParts(next);
    if (next.date && next.time) onChange(changeTo(`${next.date}T${next.time}`));
    else if (!next.date && !next.time && value) onChange(changeTo(''));
  };

  return (
    // biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere
    <div class="dz-datetime" role="group" aria-label={rest['aria-label']}>
      <DateSelect
        value={date}
        style={style}
        // What is known to the quarter of an hour is never far away.
        min={String(new Date().getFullYear() - 1)}
        ahead={1}
        isBegun={time !== ''}
        onChange={(change) => choose({ date: change.target.value, time })}
      />
      <select
        aria-label="الساعة"
        style={withoutWidth(style)}
        value={time}
        onChange={(event) => choose({ date, time: event.currentTarget.value })}
      >
        <option value="">الساعة</option>
        {timeOptions(time).map((option) => (
          <option key={option} value={option}>
            {timeLabel(option)}
          </option>
        ))}
      </select>
      <Note>{date && !time ? 'لسه ناقص الساعة.' : ''}</Note>
    </div>
  );
}
