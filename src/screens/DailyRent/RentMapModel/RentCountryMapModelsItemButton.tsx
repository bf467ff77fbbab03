/*
 * Draws the button at the foot of a model's card and decides what a press means. The card tells
 * whether it is in front, the store whether a dealership is chosen, and the context carries the
 * answer to the dialogs over the map.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Button } from '@/shared/buttons/Button';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { RentCountryMapContext } from './RentCountryMapContext';

type RentCountryMapModelsItemButtonProps = {
  model: string;
  isInFront: boolean;
  isPromoCar: boolean;
  onCome: () => void;
};

/** Blue once a dealership is chosen. Before, it says what is missing. */
export function RentCountryMapModelsItemButton({
  model,
  isInFront,
  isPromoCar,
  onCome,
}: RentCountryMapModelsItemButtonProps) {
  const { onShowModal, onShowModalAgree } = use(RentCountryMapContext);
  // Selecting a boolean spares the button a new render when one dealership replaces another.
  const hasDealership = useAppSelector((state) => state.mapCountry.selectedDealershipId !== null);
  const isReady = isInFront && hasDealership;
  // Being ready outranks the promotion: a promotional car in front also turns blue once a
  // dealership is chosen.
  const { fill, color } = isReady ? looks.ready : isPromoCar ? looks.promotion : looks.usual;

  // The place is checked first: on a neighbouring card a press only brings that card forward, even
  // when a dealership is already chosen.
  function press() {
    if (!isInFront) onCome();
    else if (isReady) onShowModalAgree();
    else onShowModal({ localeText: 'please_select_dealership_on_the_map' });
  }

  return (
    <Button
      // A screen reader finds the neighbours by their names.
      accessibilityLabel={isInFront ? undefined : model}
      style={[styles.button, { backgroundColor: fill }]}
      onPress={press}
    >
      <TextVelmora look="button" locale="subscribe" color={color} />
    </Button>
  );
}

const looks = {
  ready: { fill: APP_COLORS.VELMORA_BLUE, color: APP_COLORS.WHITE },
  promotion: { fill: APP_COLORS.WHITE, color: APP_COLORS.PROMOTION_YELLOW },
  usual: { fill: APP_COLORS.LIGHT_BLUE, color: APP_COLORS.VELMORA_BLUE },
};

const styles = StyleSheet.create({
  button: {
    height: scaleHorizontal(42),
    borderRadius: 0,
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
  },
});
