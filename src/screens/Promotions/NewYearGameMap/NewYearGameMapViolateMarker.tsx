/*
 * Draws one place on the map as a disc that shows the violation's icon if there is one, or the
 * number of violations if there are several. Selection inverts the colours, drops the shadow and
 * lifts the marker above its neighbours. The same flag goes to usePictureChanges, so that the
 * marker is drawn anew when it is selected or released.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';

import type { NewYearGameViolationPoint } from './getDayOnMap';
import { VIOLATIONS } from './VIOLATIONS';

type NewYearGameMapViolateMarkerProps = {
  /**
   * Its violationId counts from 0, so the first place of a day gets the identifier
   * marker-identifier-0.
   */
  point: NewYearGameViolationPoint;
  isSelected: boolean;
  onPress: () => void;
};

/** What went wrong at a place, or in how many ways something did. */
export function NewYearGameMapViolateMarker({
  point: { violationId, location, violations },
  isSelected,
  onPress,
}: NewYearGameMapViolateMarkerProps) {
  const { getLocale } = useLocale();
  // Icon and text belong to the first violation and are used only when there are no others: from
  // two on, the count is drawn and the label is left out. An empty list takes the entry of
  // sharpTurnLeft, so the lookup has a key in any case.
  const { icon, locale } = VIOLATIONS[violations[0] ?? 'sharpTurnLeft'];
  const color = isSelected ? APP_COLORS.WHITE : APP_COLORS.FIRE_RED_2;
  return (
    <MapMarker
      identifier={`marker-identifier-${violationId}`}
      coordinate={location}
      zIndex={isSelected ? 1 : 0}
      tracksViewChanges={usePictureChanges(String(isSelected))}
      accessibilityLabel={violations.length > 1 ? undefined : getLocale(locale)}
      onPress={onPress}
    >
      {/* Room for the shadow, which phones would cut off. */}
      <View style={styles.area}>
        <View style={[styles.disc, isSelected ? styles.selected : styles.shadow]}>
          {violations.length > 1 ? (
            <TextVelmora font="VelmoraSansHeadBold" size={14} color={color}>
              {violations.length}
            </TextVelmora>
          ) : (
            <Icon of={icon} size={20} color={color} />
          )}
        </View>
      </View>
    </MapMarker>
  );
}

/**
 * The area of 50 leaves 7.5 units on each side of the disc of 35, before scaling. A larger disc or
 * shadow needs a larger area.
 */
const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(50),
    height: scaleHorizontal(50),
  },
  disc: {
    ...scaleCircle(35),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.WHITE,
  },
  selected: { backgroundColor: APP_COLORS.FIRE_RED_2 },
  shadow: { boxShadow: '0 4px 6px rgba(0, 0, 0, 0.25)' },
});
