/*
 * Raises a panel over a dimmed backdrop and lets RegionSelection choose among the cities from
 * useCities. It never closes itself: each way out calls `onSelectRegion` or `onClose`, and the
 * parent then stops drawing it.
 */
import { StyleSheet } from 'react-native';
import Animated, { Easing, SlideInDown, SlideOutDown } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PressArea } from '@/shared/buttons/PressArea';
import { useDialogSlot } from '@/shared/dialogs/useDialogSlot';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { Layer } from '@packages/ui-kit/layers/Layer';

import { RegionSelection } from './RegionSelection';
import { useCities } from './useCities';

export type SelectRegionSheetProps = {
  onSelectRegion: (city: string) => void;
  /** The customer leaves without a city, as there are none to choose from. */
  onClose: () => void;
};

/** Asks for the city. Who has none yet cannot leave without one, unless the cities did not come. */
export function SelectRegionSheet({ onSelectRegion, onClose }: SelectRegionSheetProps) {
  const userCity = useAppSelector(selectUserCity);
  // What is left besides the cities goes to RegionSelection as its loading props.
  const { cities, ...loading } = useCities();
  const isShown = useDialogSlot(true);

  const mayLeave = userCity !== null || cities.length === 0;

  // With a city, leaving counts as choosing it again, so the parent takes its usual path. Without
  // one, an empty list allows `onClose`, while a list of five cities makes the press do nothing.
  function leave() {
    if (userCity) onSelectRegion(userCity);
    else if (mayLeave) onClose();
  }

  if (!isShown) return null;
  return (
    <Layer fadeTime={RISING_TIME} keepsBackKey={mayLeave} onBack={leave}>
      <PressArea style={styles.backdrop} onPress={leave} />
      <Animated.View
        entering={SlideInDown.duration(RISING_TIME).easing(rising)}
        exiting={SlideOutDown.duration(RISING_TIME).easing(rising)}
        style={styles.panel}
      >
        <RegionSelection
          cities={cities}
          userCity={userCity}
          loading={loading}
          onSelectRegion={onSelectRegion}
        />
      </Animated.View>
    </Layer>
  );
}

/**
 * Shared by the layer's fade and the panel's slide, so that both take equally long.
 */
const RISING_TIME = 400;
const rising = Easing.bezier(0.5, 1, 0.89, 1);

/**
 * The `CC` added to the colour is its alpha, 204 of 255 or 80%. MAIN_DARK must therefore be a
 * six-digit hex colour.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${APP_COLORS.MAIN_DARK}CC` },
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: '75%',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)',
  },
});
