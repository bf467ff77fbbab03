import { formatDateWithMonthNames } from '@/base/days';
import type { ClockTime } from '@/base/days';

/** 05 March */
export const printDay = (day: ClockTime, lang: string): string =>
  formatDateWithMonthNames(day, lang, false).replace(/^\d /, '0$&');
