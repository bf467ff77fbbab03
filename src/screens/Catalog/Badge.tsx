/*
 * Draws the small pill that tells on a card how a car can be had. An unknown `count` gives the
 * dark outlined `Soon`; otherwise `count` and `preorder` settle one state, and the number, the
 * colours and the translated words follow from it. `Soon` shares the frame style, so both pills
 * keep the same height and rounding unless `innerStyle` changes them.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type BadgeProps = {
  /** Cars that are free now. Absent: there will be some. */
  count?: number;
  /** Cars can be ordered. */
  preorder: boolean;
  /** How many of them. */
  preorderCount?: number;
  innerStyle?: StyleProp<ViewStyle>;
  isPromotionCar?: boolean;
};

/** Says whether a car can be had. Blue all over: at once. */
export function Badge({ count, preorder, preorderCount, innerStyle, isPromotionCar = false }: BadgeProps) {
  const { getLocale } = useLocale();
  // Tested against `undefined`, since 0 is a real answer: no car is free now. `preorder` has no
  // say here.
  if (count === undefined) return <Soon innerStyle={innerStyle} />;
  // Free cars win over a pre-order: `count` 3 with `preorder` true gives `in_stock`, 0 with true
  // `pre_order`, 0 with false `notify`.
  const state = count !== 0 ? 'in_stock' : preorder ? 'pre_order' : 'notify';
  const isInStock = state === 'in_stock';
  const brand = isPromotionCar ? APP_COLORS.PROMOTION_YELLOW : APP_COLORS.VELMORA_BLUE;
  // `preorderCount` may be absent even for `pre_order`; then the words stand without a number.
  const number = { in_stock: count, pre_order: preorderCount, notify: undefined }[state];
  const color = isInStock ? APP_COLORS.WHITE : brand;
  // `innerStyle` comes before the colours, so a caller can change width or padding but not the
  // border colour or the fill.
  return (
    <View
      style={[
        styles.badge,
        innerStyle,
        { borderColor: brand, backgroundColor: isInStock ? brand : APP_COLORS.TRANSPARENT },
      ]}
    >
      <TextVelmora look="pill" color={color} numberOfLines={1}>
        {number !== undefined && (
          <TextVelmora look="pill" font="VelmoraSansTextBold" color={color}>
            {numberWithSpace(number) + NBSP}
          </TextVelmora>
        )}
        {getLocale(state)}
      </TextVelmora>
    </View>
  );
}

const Soon = ({ innerStyle }: Pick<BadgeProps, 'innerStyle'>) => (
  <View style={[styles.badge, innerStyle, { borderColor: APP_COLORS.MAIN_DARK }]}>
    <TextVelmora look="pill" locale="soon" />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(24),
    marginLeft: scaleHorizontal(16),
    paddingHorizontal: scaleHorizontal(11),
    borderWidth: 1,
    borderRadius: scaleHorizontal(12),
  },
});
