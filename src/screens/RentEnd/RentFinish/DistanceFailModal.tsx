/*
 * Tells the customer that the car is not where it may be left, and names the right place when it
 * is known. The caller owns the visibility: the only button just calls the closing function it was
 * given.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/**
 * Place and address are independent of each other. With one of them only that line is shown, and
 * with neither the whole block with the pin goes.
 */
type DistanceFailModalProps = { place?: string; address?: string; modalClose: () => void };

/** The car stands too far from where it has to be left. Stands in a `ModalWindowFrame`. */
export function DistanceFailModal({ place, address, modalClose }: DistanceFailModalProps) {
  // The sentence comes in three translated parts, because its middle one is bold. The spaces
  // between them are added here, so the translations need none at their edges.
  const { getLocale } = useLocale();
  return (
    <DialogCard title="park_in_dc" buttons={<StepButton kind="side" locale="well" onPress={modalClose} />}>
      <TextVelmora look="text">
        {`${getLocale('park_in_dc_text_pt1')} `}
        <TextVelmora font="VelmoraSansTextBold" locale="park_in_dc_text_pt2" size={16} />
        {` ${getLocale('park_in_dc_text_pt3')}`}
      </TextVelmora>
      {(place || address) && (
        <View style={styles.place}>
          <Icon of={MapPin} color={APP_COLORS.VELMORA_BLUE} />
          <View style={styles.texts}>
            {place && <TextVelmora look="textStrong">{place}</TextVelmora>}
            {address && <TextVelmora look="secondLine">{address}</TextVelmora>}
          </View>
        </View>
      )}
      <TextVelmora look="text" locale="on_pick_point_not_available_to_finish" />
    </DialogCard>
  );
}

/**
 * The texts take the width that the pin leaves, so a long address wraps instead of pushing past
 * the edge.
 */
const styles = StyleSheet.create({
  place: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  texts: { flex: 1 },
});
