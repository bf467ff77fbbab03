import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PressArea } from '@/shared/buttons/PressArea';
import { useDialogSlot } from '@/shared/dialogs/useDialogSlot';
import { selectUserCity } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { onBackKey } from '@platform/onBackKey';
import { PressGuard } from '@platform/PressGuard';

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
  const { cities, isLate, retry } = useCities();
  // The dialogs of the screens above this one need not wait for it.
  const isShown = useDialogSlot(useIsFocused());

  const mayLeave = userCity !== null || cities.length === 0;

  function leave() {
    if (userCity) onSelectRegion(userCity);
    else if (mayLeave) onClose();
  }

  const leaveByKey = useEffectEvent(leave);
  useEffect(() => {
    if (!isShown || !mayLeave) return;
    return onBackKey(() => {
      leaveByKey();
      return true;
    });
  }, [isShown, mayLeave]);

  if (!isShown) return null;
  return (
    <>
      <Animated.View entering={FadeIn.duration(400)} exiting={FadeOut.duration(400)} style={styles.backdrop}>
        <PressArea style={StyleSheet.absoluteFill} onPress={leave} />
      </Animated.View>
      <Animated.View
        role="dialog"
        aria-modal
        entering={SlideInDown.duration(400).easing(rising)}
        exiting={SlideOutDown.duration(400).easing(rising)}
        style={styles.panel}
      >
        <RegionSelection
          cities={cities}
          userCity={userCity}
          isLate={isLate}
          onRetry={retry}
          onSelectRegion={onSelectRegion}
        />
        <PressGuard />
      </Animated.View>
    </>
  );
}

const rising = Easing.bezier(0.5, 1, 0.89, 1);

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
