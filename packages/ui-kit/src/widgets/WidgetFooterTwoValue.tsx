/*
 * Draws a footer row with the main value on the left and a second value with its caption on the
 * right. Each part appears only if its field is filled, while the views around them are drawn in
 * any case. Both icons go through `renderIcon`, and test IDs through `getTestID`, so the two sides
 * follow the same rules. Styles are kept until the colours or fonts change.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { ImageCashed } from '../ImageCashed';
import { generateImageUri } from '../images';
import { RegularText } from '../RegularText';
import { scaleFontSizeUIKit } from '../scaling';
import type { IWidget, IWidgetFooter, WidgetLook } from './IWidget';

type WidgetFooterTwoValueProps = WidgetLook & {
  widget: IWidget;
  widgetFooter: IWidgetFooter;
  testIdPrefix?: string;
};

/** A value at each end, each with an icon if there is one. */
export function WidgetFooterTwoValue({
  widget,
  widgetFooter: { leftIcon, value, valueInfo, rightIcon },
  testIdPrefix = '',
  colors = APP_COLORS,
  fonts = APP_FONTS,
}: WidgetFooterTwoValueProps) {
  const styles = useMemo(() => getStyle(colors, fonts), [colors, fonts]); // widgets stand in lists
  // For widget 7, no prefix and the part 'LEFT_ICON' this gives
  // 'WIDGET_FOOTER_TWO_VALUE:7_LEFT_ICON'.
  const getTestID = (part: string) => `${testIdPrefix}WIDGET_FOOTER_TWO_VALUE:${widget.id}_${part}`;
  // The path is `unknown` because the right icon's `uri` may also be a record, the form that
  // `WidgetCard` reads. Only a string that is not empty becomes a picture; otherwise the result is
  // false, which React skips.
  const renderIcon = (path: unknown, part: string) =>
    typeof path === 'string' &&
    path !== '' && (
      <ImageCashed
        testID={getTestID(part)}
        source={generateImageUri(path, 1)}
        resizeMode="contain"
        style={styles.icon}
      />
    );
  // The value's own colour stands last in the style list and so wins over the default. The space
  // after the second value keeps it apart from its caption.
  return (
    <View style={styles.row}>
      <View testID={getTestID('LEFT_VIEW')} style={styles.left}>
        {renderIcon(leftIcon?.uri, 'LEFT_ICON')}
        {!!value?.value && (
          <RegularText
            testID={getTestID('LEFT_VALUE_VALUE')}
            numberOfLines={2}
            innerStyle={[styles.value, !!value.color && { color: value.color }]}
          >
            {value.value}
          </RegularText>
        )}
      </View>
      <View testID={getTestID('RIGHT_ROW_VIEW')} style={styles.right}>
        <View testID={getTestID('RIGHT_TEXT_WRAPPER_VIEW')} style={styles.texts}>
          {!!valueInfo?.value && (
            <RegularText testID={getTestID('RIGHT_ROW_TEXT')} innerStyle={styles.value}>
              {`${valueInfo.value} `}
            </RegularText>
          )}
          {!!valueInfo?.caption && (
            <RegularText testID={getTestID('RIGHT_ROW_TEXT_CAPTION')} innerStyle={styles.caption}>
              {valueInfo.caption}
            </RegularText>
          )}
        </View>
        {renderIcon(rightIcon?.uri, 'RIGHT_ICON')}
      </View>
    </View>
  );
}

/**
 * The left side may shrink, so a long value wraps into its two lines, and the automatic margin
 * pushes the right side to the end. Value and caption differ in size, 12 and 16, hence the common
 * baseline.
 */
const getStyle = ({ UI_BLACK, VIN_TEXT_LIGHT_GRAY }: typeof APP_COLORS, fonts: typeof APP_FONTS) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', width: '100%' },
    left: { flexShrink: 1 },
    icon: { alignSelf: 'center', width: 16, height: 16, marginRight: 4 },
    value: {
      fontFamily: fonts.VELMORA_SANS_HEAD_REGULAR,
      fontSize: scaleFontSizeUIKit(12),
      color: UI_BLACK,
    },
    right: { marginLeft: 'auto' },
    texts: { flexDirection: 'row', alignItems: 'baseline' },
    caption: {
      fontFamily: fonts.VELMORA_SANS_TEXT_REGULAR,
      fontSize: scaleFontSizeUIKit(16),
      color: VIN_TEXT_LIGHT_GRAY,
    },
  });
