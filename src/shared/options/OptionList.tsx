/*
 * Lists the extras of a rent, each row with a title, a price and the buttons to add or remove it.
 * The rows hold no count of their own: they read it from choice and send presses back there.
 * getMost limits the count and so decides which buttons a row gets. The one extra that delivery
 * names also shows its address and a way to choose the place.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';

import type { RentOption } from '@/api/orders';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { RowSeparator } from '@/shared/RowSeparator';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { OptionButton } from './OptionButton';
import type { OptionChoice } from './useOptionChoice';

type OptionListProps = {
  options: RentOption[];
  choice: OptionChoice;
  /** How many units may be chosen: none, one by a press, or several by a counter. */
  getMost: (option: RentOption) => number;
  /** The extra that is brought to a place: `address` is the chosen one, `onPress` chooses it. */
  delivery?: { option: RentOption; address: string | null; onPress: () => void };
  /** Counters are smaller and in light blue. */
  isPale?: boolean;
};

/** What can be added to a rent, with its price. */
export function OptionList({ options, delivery, ...rest }: OptionListProps) {
  // Without extras the heading goes too.
  if (!options.length) return null;
  // delivery reaches only the row whose option is the very same object. It must be taken from
  // options, as an equal copy would leave the row without its place.
  return (
    <View style={styles.list}>
      <RowSeparator locale="additional_options" />
      <View style={styles.rows}>
        {options.map((option) => (
          <OptionRow
            key={option._id}
            option={option}
            delivery={delivery?.option === option ? delivery : undefined}
            {...rest}
          />
        ))}
      </View>
    </View>
  );
}

type OptionRowProps = Omit<OptionListProps, 'options'> & { option: RentOption };

function OptionRow({ option, choice, getMost, delivery, isPale }: OptionRowProps) {
  const { getLocale } = useLocale();
  // The name is lowered to match its locale key, so "Child_Seat" would be looked up as
  // "child_seat".
  const title = getLocale(option.name.toLowerCase());
  // An included extra gets 0 and therefore no buttons, without getMost being asked. A 1 gives a
  // single button that adds or removes, and more gives the counter.
  const most = option.includedAtTheRate ? 0 : getMost(option);
  const count = choice.getCount(option);

  // isChosen is left out here because the counter sets it by the count, while the single button
  // shows plus only when nothing is chosen.
  const plus = {
    icon: Plus,
    label: `${getLocale('add')}: ${title}`,
    isPale,
    onPress: () => choice.add(option),
  };
  const minus = {
    icon: Minus,
    label: `${getLocale('remove')}: ${title}`,
    isPale,
    isChosen: count > 0,
    onPress: () => choice.remove(option),
  };

  // Used by the single button while nothing is chosen. The extra is added at once, without waiting
  // for a place, so it can be counted while its address is still null. For a row without delivery
  // this is a plain add.
  function chooseWithPlace() {
    delivery?.onPress();
    choice.add(option);
  }

  // With a most of 3, minus is disabled at 0 and plus at 3, which keeps presses within the range.
  // The address shows only while the extra is chosen, so one picked earlier stays hidden after
  // removal.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <TextVelmora look="text">{title}</TextVelmora>
        <TextVelmora look="secondLine" color={APP_COLORS.TEXT_DARK_GRAY_3}>
          {getPrice()}
        </TextVelmora>
        {count > 0 && delivery?.address && <TextVelmora look="secondLine">{delivery.address}</TextVelmora>}
      </View>
      {most > 1 && (
        <>
          <OptionButton {...minus} disabled={count === 0} />
          <TextVelmora look="textStrong" position="center" style={styles.count}>
            {count}
          </TextVelmora>
          <OptionButton {...plus} isChosen={count > 0} disabled={count >= most} />
        </>
      )}
      {most === 1 && (
        <>
          {delivery && count > 0 && (
            <OptionButton
              isChosen
              icon={MapPin}
              label={getLocale('the_place_of_delivery')}
              onPress={delivery.onPress}
            />
          )}
          {/* One button for both, so that it keeps the focus. */}
          <View style={delivery && styles.beside}>
            <OptionButton {...(count > 0 ? minus : { ...plus, onPress: chooseWithPlace })} />
          </View>
        </>
      )}
      <View style={styles.lineWindow}>
        <View style={styles.line} />
      </View>
    </View>
  );

  // Inclusion is tested before the cost, so an included extra never shows a price, even if it has
  // one. A cost of 0 reads as free.
  function getPrice() {
    if (option.includedAtTheRate) return getLocale('included');
    return option.cost === 0 ? getLocale('free') : printPrice(option.cost);
  }
}

/**
 * lineWindow cuts the dashed box of height 4 down to its top 1, which leaves one dashed line at
 * the foot of the row. Being absolute, it takes no room beside the buttons.
 */
const styles = StyleSheet.create({
  list: { marginTop: scaleHorizontal(4) },
  rows: { marginTop: scaleHorizontal(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaleHorizontal(64),
    paddingVertical: scaleHorizontal(8),
  },
  texts: { flex: 1, marginRight: scaleHorizontal(12) },
  count: { width: scaleHorizontal(34) },
  beside: { marginLeft: scaleHorizontal(12) },
  // Phones draw dashes only round a whole box: one of its sides shows.
  lineWindow: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 1, overflow: 'hidden' },
  line: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: APP_COLORS.VERY_LIGHT_GRAY },
});
