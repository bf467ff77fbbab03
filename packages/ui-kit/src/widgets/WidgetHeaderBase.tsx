/*
 * Draws a header row with a title and, before it, an icon when the record has a path for one. The
 * row and title styles come from `getHeaderStyle`, which the header with the ring uses too, so
 * both kinds share them.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { ImageCashed } from '../ImageCashed';
import { generateImageUri } from '../images';
import { RegularText } from '../RegularText';
import { scaleHorizontalUIKit } from '../scaling';
import { HEADER_ICON, getHeaderStyle } from './getHeaderStyle';
import type { IWidgetHeader, WidgetLook } from './IWidget';

/**
 * Both kinds of header take these props, which lets the router pass its own on to either.
 */
export type WidgetHeaderProps = WidgetLook & { header: IWidgetHeader; testIdPrefix?: string };

/** An icon, if there is one, and a title. */
export function WidgetHeaderBase({
  header: { title, icon },
  testIdPrefix = '',
  colors = APP_COLORS,
  fonts = APP_FONTS,
}: WidgetHeaderProps) {
  const { row, title: titleStyle } = useMemo(() => getHeaderStyle(colors, fonts), [colors, fonts]);
  const getTestID = (part: string) => `${testIdPrefix}WIDGET_HEADER_BASE_${part}_${title}`;
  // Only a string can go through `generateImageUri`; ready elements and other sources, which the
  // type of `uri` also allows, are not drawn here.
  return (
    <View testID={getTestID('VIEW')} style={row}>
      {typeof icon?.uri === 'string' && (
        <ImageCashed
          testID={getTestID('IMG')}
          source={generateImageUri(icon.uri, 0.1)}
          resizeMode="contain"
          style={styles.icon}
        />
      )}
      <RegularText testID={getTestID('TEXT')} innerStyle={titleStyle}>
        {title}
      </RegularText>
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: HEADER_ICON, height: HEADER_ICON, marginRight: scaleHorizontalUIKit(12) },
});
