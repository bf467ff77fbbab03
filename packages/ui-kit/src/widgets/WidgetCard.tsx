/*
 * Draws a bordered card in two parts: icon and title above a thin line, values and icons below it.
 * A press hands the widget's `actions` to `onPress`, provided that `hasActions` accepts the
 * widget. Both the header's icon and the right one of the footer go through `WidgetIcon`, which
 * takes ready elements as well as pictures. Colours and fonts are the kit's own, because the
 * styles are built once, when the module loads.
 */
import { isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { ImageCashed } from '../ImageCashed';
import { PressableWithScaleEffect } from '../PressableWithScaleEffect';
import { RegularText } from '../RegularText';
import { scaleFontSizeUIKit, scaleHorizontalUIKit } from '../scaling';
import type { IWidget, IWidgetFooter, IWidgetHeader } from './IWidget';
import { hasActions } from './openWidget';
import type { OnWidgetPress } from './openWidget';

type WidgetCardProps = {
  /**
   * Both parts are optional in `IWidget` but required here, since the body reads `header.title`
   * and the footer's fields without a check.
   */
  widget: IWidget & { header: IWidgetHeader; footer: IWidgetFooter };
  onPress?: OnWidgetPress;
};

/** A card with an icon, a title of one word a line, and a row of values and icons. */
export function WidgetCard({ widget, onPress }: WidgetCardProps) {
  const { header, footer, actions } = widget;
  const { value, valueInfo, rightIcon, groupIcons, containedValue } = footer;
  // `{ uri: { uri: 'a.png' } }` gives 'a.png'. A plain string in the outer `uri`, or no icon at
  // all, gives false, and nothing is drawn in its place.
  const rightPicture = typeof rightIcon?.uri === 'object' && rightIcon.uri.uri;
  // Each run of spaces in the title becomes one line break, so 'Oil  change' takes two lines. The
  // `!!` checks below turn an empty string into false, because React Native wants strings inside a
  // text element.
  return (
    <PressableWithScaleEffect style={styles.card} onPress={() => hasActions(widget) && onPress?.(actions)}>
      <View style={styles.header}>
        <View style={styles.iconBox}>
          <WidgetIcon picture={header.icon?.uri} />
        </View>
        <RegularText innerStyle={styles.title}>{header.title.replace(/\s+/g, '\n')}</RegularText>
      </View>
      <View style={styles.separator} />
      <View style={styles.footer}>
        <View style={containedValue && styles.valueBox}>
          {!!value?.value && (
            <RegularText innerStyle={[styles.value, containedValue && styles.containedValue]}>
              {value.value}
            </RegularText>
          )}
        </View>
        <View style={styles.right}>
          {!!valueInfo?.value && (
            <RegularText innerStyle={[styles.value, styles.valueInfo]}>{valueInfo.value}</RegularText>
          )}
          {!!rightPicture && <WidgetIcon picture={rightPicture} />}
          {groupIcons && (
            <View style={styles.group}>
              {groupIcons.map(({ image }, index) => (
                <ImageCashed key={index} source={image} resizeMode="contain" style={styles.groupIcon} />
              ))}
            </View>
          )}
        </View>
      </View>
    </PressableWithScaleEffect>
  );
}

type WidgetIconProps = { picture?: NonNullable<IWidgetHeader['icon']>['uri'] };

/**
 * A ready element is returned untouched and keeps its own size; anything else, a missing picture
 * included, is left to `ImageCashed` in the size of `icon`.
 */
const WidgetIcon = ({ picture }: WidgetIconProps) =>
  isValidElement(picture) ? (
    picture
  ) : (
    <ImageCashed source={picture} resizeMode="contain" style={styles.icon} />
  );

/**
 * Shared by the icon's box and the picture in it, so the two stay equally large. It must stand
 * before `styles`, which reads it while the module loads.
 */
const icon = { width: scaleHorizontalUIKit(24), height: scaleHorizontalUIKit(24) };

/**
 * Header and footer share the height left by the borders and the separator as 1 to 0.8: of 90
 * unscaled units 87 remain, about 48 for the header and 39 for the footer.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    width: scaleHorizontalUIKit(170),
    height: scaleHorizontalUIKit(90),
    paddingHorizontal: scaleHorizontalUIKit(12),
    borderWidth: 1,
    borderRadius: scaleHorizontalUIKit(16),
    borderColor: APP_COLORS.UI_GRAY_2,
    backgroundColor: APP_COLORS.UI_WHITE,
  },
  header: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  iconBox: { ...icon, marginRight: scaleHorizontalUIKit(12), borderRadius: 4, overflow: 'hidden' },
  icon,
  title: {
    flexShrink: 1,
    fontFamily: APP_FONTS.VELMORA_SANS_HEAD_MEDIUM,
    fontSize: scaleFontSizeUIKit(12),
    fontWeight: '500',
  },
  separator: { width: '100%', height: 1, backgroundColor: APP_COLORS.UI_GRAY_LIGHT },
  footer: { flex: 0.8, flexDirection: 'row', alignItems: 'center', width: '100%' },
  value: {
    fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR,
    fontSize: scaleFontSizeUIKit(12),
    fontWeight: '400',
    color: APP_COLORS.UI_BLACK,
  },
  valueBox: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontalUIKit(16),
    paddingHorizontal: scaleHorizontalUIKit(3),
    borderRadius: 4,
    backgroundColor: APP_COLORS.UI_PROGRESSIVE_BLUE,
  },
  containedValue: { color: APP_COLORS.UI_WHITE },
  right: { alignItems: 'flex-end', marginLeft: 'auto' },
  valueInfo: { fontWeight: '500' },
  group: { flexDirection: 'row' },
  groupIcon: { width: 24, height: 24, marginLeft: 2 },
});
