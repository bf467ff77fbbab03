import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';

/** "32 900 ₽", which never breaks. Within a sentence; `Price` shows a sum that stands by itself. */
export const printPrice = (sum: number | string) => `${numberWithSpace(sum)} ₽`.replaceAll(' ', NBSP);
