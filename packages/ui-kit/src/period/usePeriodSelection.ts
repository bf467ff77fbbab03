import { useState } from 'react';

import { useLocale } from '@packages/localisation';

import { formatUnixTime, parseTime } from './formatUnixTime';
import type { IPeriod } from './IPeriod';

/** @public The keys of the periods. */
export const SelectPeriod = {
  Custom: 'custom',
  Today: 'today',
  Yesterday: 'yesterday',
  Week: 'week',
  Month: 'month',
} as const;
export type SelectPeriod = (typeof SelectPeriod)[keyof typeof SelectPeriod];

type PeriodEntry = { name: string; startTimestamp?: number; endTimestamp?: number };

/** Seconds. */
const DAY = 86_400;

// Days of UTC, counted from the day on which the application was started.
const TODAY = Math.floor(Date.now() / 1000 / DAY) * DAY;
const YESTERDAY = TODAY - DAY;
const WEEK_AGO = TODAY - 7 * DAY;

const presets = {
  today: { startTimestamp: TODAY, endTimestamp: undefined },
  yesterday: { startTimestamp: YESTERDAY, endTimestamp: TODAY - 1 },
  week: { startTimestamp: WEEK_AGO, endTimestamp: TODAY },
};
type Preset = keyof typeof presets;

/** Which period is current: one of the presets, or one that was chosen in the calendar. */
export function usePeriodSelection(onPeriodSelect?: (period: IPeriod) => void) {
  const { getLocale } = useLocale();
  const [preset, setPreset] = useState<Preset>('today');
  const [custom, setCustom] = useState<IPeriod | null>(null);
  const currentPeriod: SelectPeriod = custom ? 'custom' : preset;

  /** Seconds. An `exact` name is always a date, or two. */
  function formatPeriodName(start = 0, end = 0, exact = false): string {
    if (start && end - start >= DAY) return `${formatUnixTime(start)} - ${formatUnixTime(end)}`;
    const day = start || end;
    if (!exact && day === TODAY) return getLocale('today');
    if (!exact && day === YESTERDAY) return getLocale('yesterday');
    return formatUnixTime(day) ?? '';
  }

  const periods: Partial<Record<SelectPeriod, PeriodEntry>> = {
    custom: {
      name: formatPeriodName(custom?.dateStart, custom?.dateEnd),
      startTimestamp: custom?.dateStart,
      endTimestamp: custom?.dateEnd,
    },
    today: { name: getLocale('today'), ...presets.today },
    yesterday: { name: getLocale('yesterday'), ...presets.yesterday },
    week: { name: getLocale('week'), ...presets.week },
  };

  function onPresetPeriod(key: string) {
    if (!isPreset(key)) return;
    setCustom(null);
    setPreset(key);
    const { startTimestamp, endTimestamp = startTimestamp } = presets[key];
    onPeriodSelect?.({ dateStart: startTimestamp, dateEnd: endTimestamp });
  }

  /** The owner hears of a preset's period first, and of the calendar's own in any case. */
  function onSetCalendarPeriod(period?: IPeriod) {
    if (!period) return;
    const match = findPreset(period);
    if (match) onPresetPeriod(match);
    else setCustom(period);
    onPeriodSelect?.(period);
  }

  function onClearPeriod() {
    if (currentPeriod !== 'today') onPresetPeriod('today');
  }

  return { periods, currentPeriod, formatPeriodName, onPresetPeriod, onSetCalendarPeriod, onClearPeriod };
}

/** @public What a calendar knows of its period. */
export type PeriodSelection = ReturnType<typeof usePeriodSelection>;

const isPreset = (key: string): key is Preset => Object.hasOwn(presets, key);

/** The calendar chooses days of the phone's clock. */
function findPreset({ dateStart, dateEnd }: IPeriod): Preset | undefined {
  const isSameDay = (one: number, other: number) =>
    parseTime(one, 'DD.MM.YYYY') === parseTime(other, 'DD.MM.YYYY');

  if (dateStart === dateEnd && isSameDay(dateStart, TODAY)) return 'today';
  if (dateStart === dateEnd && isSameDay(dateStart, YESTERDAY)) return 'yesterday';
  if (isSameDay(dateStart, WEEK_AGO) && isSameDay(dateEnd, TODAY)) return 'week';
  return undefined;
}
