/*
 * Draws one dealership of the list: tick, number, name over address, and distance, with the chosen
 * one's button below. The exported component is a memo around `Row` that compares chosen props by
 * identity, so callers have to keep the same dealership object as long as nothing in it changes.
 */
import Check from 'lucide-react-native/icons/check';
import { memo } from 'react';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HostInstance } from 'react-native';

import { getAddressParkByLang } from '@/base/getAddressParkByLang';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { printKilometres } from '@/shared/texts/printKilometres';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import type { NearDealership } from './dealershipRules';

type DealershipRowProps = {
  /** By another name than `ref`, which would have React draw the row whenever a new function comes. */
  rowRef?: Ref<HostInstance>;
  dealership: NearDealership;
  /** Its place in the list, the nearest being 1. */
  number: number;
  isChosen: boolean;
  onPress: () => void;
  /** The button of the chosen one: it stands under the row, not in it. */
  children?: ReactNode;
};

/**
 * `DealershipList` passes `false` as children to rows that aren't chosen, so they compare equal.
 * The chosen row gets the button element, and is drawn again whenever that element is a new one.
 * `onPress` and `rowRef` are left out of the comparison, so a skipped row keeps the functions of
 * its last drawing; they may depend only on what is compared here.
 */
export const DealershipRow = memo(
  Row,
  // What a press does changes only together with these. There are many rows, and each press draws the list anew.
  (before, now) =>
    before.dealership === now.dealership &&
    before.number === now.number &&
    before.isChosen === now.isChosen &&
    before.children === now.children,
);

function Row({ rowRef, dealership, number, isChosen, onPress, children }: DealershipRowProps) {
  // The name falls back to the locale text of `enum` when `rus_name` is absent or an empty string,
  // because `||` passes over both.
  const { getLocale } = useLocale();
  const color = isChosen ? APP_COLORS.VELMORA_BLUE : APP_COLORS.MAIN_DARK;
  // The ref is on the outer view, so the height that the list measures takes in the button as well
  // as the row.
  return (
    <View ref={rowRef} style={styles.item}>
      <Touchable aria-selected={isChosen} style={styles.row} onPress={onPress}>
        <View style={styles.tick}>
          {isChosen && <Icon of={Check} size={16} color={APP_COLORS.VELMORA_BLUE} />}
        </View>
        <TextVelmora font="VelmoraSansTextBold" size={18} lineHeight={24} color={color} style={styles.number}>
          {number}
        </TextVelmora>
        <View style={styles.texts}>
          <TextVelmora
            font={isChosen ? 'VelmoraSansTextBold' : 'VelmoraSansTextRegular'}
            size={18}
            lineHeight={24}
            color={color}
          >
            {dealership.rus_name || getLocale(dealership.enum)}
          </TextVelmora>
          <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3}>
            {getAddressParkByLang(dealership)}
          </TextVelmora>
        </View>
        <TextVelmora
          font={isChosen ? 'VelmoraSansTextMedium' : 'VelmoraSansTextRegular'}
          size={isChosen ? 18 : 14}
          lineHeight={24}
        >
          {printKilometres(dealership.distance, getLocale)}
        </TextVelmora>
      </Touchable>
      {children}
    </View>
  );
}

/**
 * The tick's box keeps its width when empty, so the texts don't move sideways when a row is
 * chosen. The number has only a minimum width: short ones line up, and a longer one can still
 * grow.
 */
const styles = StyleSheet.create({
  item: {
    gap: scaleHorizontal(8),
    paddingVertical: scaleHorizontal(12),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  row: { flexDirection: 'row', gap: scaleHorizontal(8) },
  tick: { width: scaleHorizontal(16), height: scaleHorizontal(24), justifyContent: 'center' },
  number: { minWidth: scaleHorizontal(20) },
  texts: { flex: 1, gap: scaleHorizontal(4) },
});
