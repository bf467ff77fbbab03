import XDate from 'xdate';

const words = (line: string) => line.split(' ');

// The calendars read this table. Months begin with January, days with Sunday.
Object.assign(XDate.locales, {
  ru: {
    monthNames: words('Январь Февраль Март Апрель Май Июнь Июль Август Сентябрь Октябрь Ноябрь Декабрь'),
    monthNamesShort: words('Янв Фев Мар Апр Май Июн Июл Авг Сен Окт Ноя Дек'),
    dayNames: words('Воскресенье Понедельник Вторник Среда Четверг Пятница Суббота'),
    dayNamesShort: words('Вс Пн Вт Ср Чт Пт Сб'),
    today: 'Сегодня',
  },
  fr: {
    monthNames: words('Janvier Février Mars Avril Mai Juin Juillet Août Septembre Octobre Novembre Décembre'),
    monthNamesShort: words('Janv. Févr. Mars Avril Mai Juin Juil. Août Sept. Oct. Nov. Déc.'),
    dayNames: words('Dimanche Lundi Mardi Mercredi Jeudi Vendredi Samedi'),
    dayNamesShort: words('Dim. Lun. Mar. Mer. Jeu. Ven. Sam.'),
  },
  en: XDate.locales[''],
});

/** Months and days of the calendars; English where a language has no names. */
export function setDateLanguage(language: string) {
  XDate.defaultLocale = language in XDate.locales ? language : 'en';
}
