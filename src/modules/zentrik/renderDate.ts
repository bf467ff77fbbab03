import 'dayjs/locale/ru';

import dayjs from 'dayjs';

import type { InstantText } from '@/base/phoneTime';
import { appLanguageCode, toTextLanguage } from '@packages/localisation';

/** @public The phone's day of an instant, with the month's name in the customer's language. */
export const renderDate = (date: InstantText | number | Date, format = 'DD MMMM YYYY') =>
  dayjs(date).locale(toTextLanguage(appLanguageCode.current)).format(format);
