import type { ClientBanner } from '@/api/banners';
import type { BilingualText } from '@/base/BilingualText';
import { pickText, useLocale } from '@packages/localisation';

/** A banner's texts in the language that the application shows. Some banners leave one out. */
export function useBannerTexts(banner: ClientBanner | null) {
  const { lang } = useLocale();
  const pick = (text: BilingualText = {}) => pickText(text, lang);
  return {
    title: pick(banner?.title),
    description: pick(banner?.description),
    altTitle: pick(banner?.altTitle),
  };
}
