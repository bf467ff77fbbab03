/*
 * Draws one car in the choice of cars as a radio button: tariff in bold, model and number plate.
 * It keeps no state; the list around it says whether it is selected and is told of each press.
 */
import { StyleSheet } from 'react-native';

import type { ActiveDriving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { showTariffTitle } from '@/base/tariffs';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { scaleHorizontal } from '@packages/scaling';

/**
 * Only the fields that are shown are picked from a rent. The list spreads a whole rent into the
 * props, and the rest of it is ignored.
 */
type SelectCarItemProps = Pick<ActiveDriving, 'type_order' | 'model' | 'license'> & {
  selected: boolean;
  onSelect: () => void;
};

export function SelectCarItem({ type_order, model, license, selected, onSelect }: SelectCarItemProps) {
  // One colour for both the tariff and the model, so the selection shows in the text as well as in
  // the frame.
  const color = selected ? APP_COLORS.VELMORA_BLUE : APP_COLORS.MAIN_DARK;
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={selected}
      style={[styles.row, selected && styles.selected]}
      onPress={onSelect}
    >
      <TextVelmora look="secondLine" color={color} style={styles.name}>
        <TextVelmora look="secondLine" font="VelmoraSansTextBold" color={color}>
          {showTariffTitle(type_order)}
        </TextVelmora>
        {` ${model?.enum ?? ''}`}
      </TextVelmora>
      <VehicleLicense license={license} size={12} />
    </Touchable>
  );
}

/**
 * The selected style comes after row and overrides just its colours. The border is 1 wide in both
 * states, so a row does not shift when it is chosen. The name takes the free width and pushes the
 * plate to the far end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(8),
    minHeight: scaleHorizontal(48),
    paddingHorizontal: scaleHorizontal(12),
    borderWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  selected: { borderColor: APP_COLORS.VELMORA_BLUE, backgroundColor: APP_COLORS.WHITE },
  name: { flex: 1 },
});
