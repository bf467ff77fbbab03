import dayjs from 'dayjs';

/** @public The phone's day of an instant, with the month's name in the customer's language. */
export const renderDate = (date: string | number | Date, format = 'DD MMMM YYYY') =>
  dayjs(date).format(format);
