/*
 * Draws a footer row with a text on the left and small round pictures on the right. The text is
 * the footer's main value, and each picture's path goes through `generateImageUri` first. An
 * avatar without a path is skipped but still counts: if the second of three has none, the test IDs
 * carry 0 and 2.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { ImageCashed } from '../ImageCashed';
import { generateImageUri } from '../images';
import { RegularText } from '../RegularText';
import { scaleHorizontalUIKit } from '../scaling';
import type { IWidgetFooter } from './IWidget';

type WidgetFooterAvatarProps = { widgetFooter?: IWidgetFooter; testIdPrefix?: string };

/** A text, and the faces of the people it speaks of. */
export const WidgetFooterAvatar = ({ widgetFooter, testIdPrefix = '' }: WidgetFooterAvatarProps) => (
  <View testID={`${testIdPrefix}FOOTER_AVATAR_VIEW`} style={styles.row}>
    <RegularText
      fontFamily={APP_FONTS.VELMORA_SANS_TEXT_REGULAR}
      fontSizeScaled={14}
      lineHeightScaled={16}
      color={APP_COLORS.GRAY_2}
      innerStyle={styles.text}
    >
      {widgetFooter?.value?.value}
    </RegularText>
    <View style={styles.avatars}>
      {widgetFooter?.avatars?.map(
        ({ image }, index) =>
          !!image?.uri && (
            <ImageCashed
              key={index}
              testID={`${testIdPrefix}${index}FOOTER_AVATAR_IMAGE`}
              source={generateImageUri(image.uri, 0.5)}
              style={styles.avatar}
            />
          ),
      )}
    </View>
  </View>
);

/**
 * Half of it serves as the corner radius, which turns the square pictures into circles.
 */
const SIZE = scaleHorizontalUIKit(18);

/**
 * The text may shrink while the pictures keep their width, so a long text wraps instead of pushing
 * them out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%' },
  text: { flexShrink: 1 },
  avatars: { flexDirection: 'row', marginLeft: 4 },
  avatar: { width: SIZE, height: SIZE, marginRight: 4, borderRadius: SIZE / 2, overflow: 'hidden' },
});
