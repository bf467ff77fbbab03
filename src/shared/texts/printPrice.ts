import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';

/** "32 900 ₽", which never breaks. Within a sentence; `Price` shows a sum that stands by itself. */
export function printPrice(sum: number | string) {
  const rounded = Math.round(Number(sum) * 100) / 100; // three days at 4380.1 come to 13140.300000000001
  return `${numberWithSpace(rounded || sum)} ₽`.replaceAll(' ', NBSP); // a text that is no number stays as it is
}
