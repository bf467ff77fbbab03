import CalendarDays from 'lucide-react-native/icons/calendar-days';
import Disc3 from 'lucide-react-native/icons/disc-3';
import ListChecks from 'lucide-react-native/icons/list-checks';
import Store from 'lucide-react-native/icons/store';

/** What to know before an appointment is made. */
export const WELCOME_INFO = [
  { icon: CalendarDays, textLocale: 'tire_fitting_desc_1' },
  { icon: Store, textLocale: 'tire_fitting_desc_2' },
  { icon: Disc3, textLocale: 'tire_fitting_desc_3' },
  { icon: ListChecks, textLocale: 'tire_fitting_desc_5' },
] as const;

/** What to know once it has been asked for. */
export const SUCCESS_SENT_INFO = [
  { icon: CalendarDays, textLocale: 'tire_fitting_desc_1' },
  { icon: Store, textLocale: 'tire_fitting_desc_2' },
  { icon: Disc3, textLocale: 'tire_fitting_desc_4' },
  { icon: ListChecks, textLocale: 'tire_fitting_desc_6' },
] as const;

/** What to know until the dealership confirms it. */
export const APPLICATION_INFO = [
  { icon: CalendarDays, textLocale: 'tire_fitting_desc_1' },
  { icon: Store, textLocale: 'tire_fitting_desc_7' },
  { icon: ListChecks, textLocale: 'tire_fitting_desc_8' },
] as const;
