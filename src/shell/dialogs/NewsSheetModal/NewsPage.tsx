/*
 * Turns one news item into a header and a body, with its texts picked for the customer's language.
 */
import type { TariffId } from '@/base/tariffs';
import type { NewsPopupItem, NewsPopupText } from '@/store/newsPopup/newsPopupSlice';
import { pickText, useLocale } from '@packages/localisation';

import { ModalContent } from './ModalContent';
import { ModalHeader } from './ModalHeader';

type NewsPageProps = { item: NewsPopupItem; onTariffPress: (id: TariffId) => void };

export function NewsPage({ item, onTariffPress }: NewsPageProps) {
  const { getLocale, lang } = useLocale();
  // A plain string is used as it is, and an object is searched for the language. A missing title
  // ends up empty, so the header falls back to the phrase 'we_have_news'.
  const getText = (text?: NewsPopupText) => (typeof text === 'string' ? text : pickText(text ?? {}, lang));
  return (
    <>
      <ModalHeader title={getLocale(getText(item.title) || 'we_have_news')} badge={getText(item.badge)} />
      <ModalContent
        type={item.type}
        image={item.image}
        text1={getText(item.text1)}
        text2={getText(item.text2)}
        text3={getText(item.text3)}
        onTariffPress={onTariffPress}
      />
    </>
  );
}
