/*
 * Lays out the body of a news page in one column: a text, the picture, two more texts and, for one
 * type of news, the tariff cards.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { TariffId } from '@/base/tariffs';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { NEWS_POPUP_ITEM_TYPES } from '@/store/newsPopup/newsPopupSlice';
import type { NewsPopupItem } from '@/store/newsPopup/newsPopupSlice';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { NewsSheetModalContentVozodered } from './NewsSheetModalContentVozodered';

/**
 * `type` and `image` come straight from the news item. The texts are plain strings, already picked
 * for the customer's language.
 */
type ModalContentProps = Pick<NewsPopupItem, 'type' | 'image'> & {
  text1?: string;
  text2?: string;
  text3?: string;
  /**
   * Handed on to the tariff cards; other types of news make no use of it.
   */
  onTariffPress: (id: TariffId) => void;
};

/** Whatever is missing leaves no gap. */
export const ModalContent = ({
  type = NEWS_POPUP_ITEM_TYPES.DEFAULT,
  image,
  text1,
  text2,
  text3,
  onTariffPress,
}: ModalContentProps) => (
  <View style={styles.content}>
    {text1 && <TextVelmora look="text">{text1}</TextVelmora>}
    {image && <CustomFastImage source={image} style={styles.picture} />}
    {text2 && <TextVelmora look="text">{text2}</TextVelmora>}
    {text3 && <TextVelmora look="text">{text3}</TextVelmora>}
    {type === NEWS_POPUP_ITEM_TYPES.VOZODERED && (
      <NewsSheetModalContentVozodered onTariffPress={onTariffPress} />
    )}
  </View>
);

/**
 * The fixed ratio gives the picture its height before it has loaded: 343 wide makes about 300
 * high. Without it the page would change its height, which the sheet follows, when the picture
 * arrives.
 */
const styles = StyleSheet.create({
  content: { gap: scaleVertical(16), paddingTop: scaleVertical(12), paddingHorizontal: scaleHorizontal(16) },
  picture: {
    width: '100%',
    aspectRatio: 1.143,
    borderRadius: 20,
    backgroundColor: APP_COLORS.LIGHT_BLUE,
    pointerEvents: 'none', // a mouse would drag the picture away instead of turning the page
  },
});
