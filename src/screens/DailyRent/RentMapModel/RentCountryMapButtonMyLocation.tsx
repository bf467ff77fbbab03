/*
 * Draws a button over the map and hands each press to its parent, which owns the camera. The
 * parent mounts it only while the customer's position is known, so a press has somewhere to go.
 */
import Navigation from 'lucide-react-native/icons/navigation';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { overMap } from './overMap';

/** Stands just above the cards. */
export function RentCountryMapButtonMyLocation({ onGoToMyLocation }: { onGoToMyLocation: () => void }) {
  const { getLocale } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // The bottom offset equals the map's lower edge padding, so change both together: an inset of 30
  // adds 10.
  return (
    <Touchable
      accessibilityLabel={getLocale('my_location')}
      hitSlop={5}
      style={[overMap.box, styles.button, { bottom: scaleVertical(280) + bottom / 3 }]}
      onPress={onGoToMyLocation}
    >
      <Icon of={Navigation} size={16} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: scaleHorizontal(16), width: scaleHorizontal(36) },
});
