import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';

/**
 * "32 900 ₽", which never breaks. Within a sentence; `Price` shows a sum that stands by itself. It is rounded to
 * kopecks: three days at 4380.1 come to 13140.300000000001.
 */
export const printPrice = (sum: number | string) =>
  `${numberWithSpace(Math.round(Number(sum) * 100) / 100 || sum)} ₽`.replaceAll(' ', NBSP);
