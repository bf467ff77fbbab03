import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);

/** Unix seconds as a day of UTC. */
export const formatUnixTime = (time?: number, format = 'DD.MM.YYYY') =>
  time ? dayjs.unix(time).utc().format(format) : null;

/** Unix seconds as the phone's clock shows them. */
export const parseTime = (time: number, format = 'HH:mm') => dayjs.unix(time).format(format);
