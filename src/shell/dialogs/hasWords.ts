import type { BilingualText } from '@/base/BilingualText';
import type { RootState } from '@/store/RootState';
import { pickText } from '@packages/localisation';

/** Whether any of these says something to the customer. Without that, nobody knows what the buttons answer. */
export const hasWords = ({ locale }: RootState, texts: (BilingualText | undefined)[]): boolean =>
  texts.some((text) => text && pickText(text, locale.lang));
