/*
 * Draws one bound card as a row that can be pressed: the mark and title of its payment system, a
 * tick while it is selected, and the end of its number. It keeps no state, so the list decides
 * which row is selected and what a press does. What is shown of the card comes from `Pan` alone.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';

import type { BoundCard } from '@/api/cards';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { getCardType } from './getCardType';
import { PaymentSystemMark } from './PaymentSystemMark';

type BankCardRowProps = {
  bankCard: BoundCard;
  /** The first row has a line above it too. */
  index: number;
  selected: boolean;
  /**
   * The list gives each row the same handler here: it clears the selection, whichever row was
   * pressed, or shows a hint when there is none.
   */
  onCreditCardPress: () => void;
  /**
   * This one selects the row's own card.
   */
  onCreditCardLongPress: () => void;
};

export function BankCardRow({
  bankCard: { Pan },
  index,
  selected,
  onCreditCardPress,
  onCreditCardLongPress,
}: BankCardRowProps) {
  // The middle of the number may be masked: of "220070******4417" the beginning is enough to find
  // MIR, and the last four characters, "4417", are shown after the dots.
  const { title, icon } = getCardType(Pan);
  return (
    <Touchable
      aria-selected={selected}
      style={[styles.row, index === 0 && styles.first, selected && styles.selected]}
      onPress={onCreditCardPress}
      onLongPress={onCreditCardLongPress}
    >
      <PaymentSystemMark system={icon} />
      <View style={styles.title}>
        <TextVelmora look="text" style={styles.shrink}>
          {title}
        </TextVelmora>
        {selected && <Icon of={Check} size={20} color={APP_COLORS.VELMORA_BLUE} />}
      </View>
      <TextVelmora look="text">
        {'.... .... .... '}
        <TextVelmora look="textStrong">{Pan.slice(-4)}</TextVelmora>
      </TextVelmora>
    </Touchable>
  );
}

/**
 * A row draws only its lower line, so that neighbours do not double it. `shrink` lets a long title
 * give way to the tick beside it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    minHeight: scaleHorizontal(64),
    paddingHorizontal: PAGE_PADDING,
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
  },
  first: { borderTopWidth: 1 },
  selected: { backgroundColor: APP_COLORS.LIGHT_BLUE },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  shrink: { flexShrink: 1 },
});
