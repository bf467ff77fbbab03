const words = (line: string) => line.split(' ');

/** Language code → names, from January, as they stand after a day: "5 марта". */
export const months: Record<string, string[]> = {
  ru: words('января февраля марта апреля мая июня июля августа сентября октября ноября декабря'),
  en: words('January February March April May June July August September October November December'),
};

/** Language code → a counted word after one, after two to four, after five or more. */
type WordForms = Record<string, [one: string, few: string, many: string]>;

export const monthsMultiple: WordForms = {
  ru: ['месяц', 'месяца', 'месяцев'],
  en: ['month', 'months', 'months'],
};
export const days: WordForms = { ru: ['день', 'дня', 'дней'], en: ['day', 'days', 'days'] };
export const hours: WordForms = { ru: ['час', 'часа', 'часов'], en: ['hour', 'hours', 'hours'] };
export const minutes: WordForms = { ru: ['минута', 'минуты', 'минут'], en: ['minute', 'minutes', 'minutes'] };
