/*
 * Draws a cluster as a disc with the number of its places; when selected, the disc swaps its
 * colours and comes to the front. Whether it is selected and what a press does is up to the
 * caller. Count and selection go to usePictureChanges as one text, because they are what alters
 * the picture. Anything else that comes to affect the look has to join that text, or the marker
 * may keep its old picture.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';
import type { MapCluster } from '@platform/ClusteredMapView.types';
import { MapMarker } from '@platform/MapMarker';

type NewYearGameMapClusteredMarkerProps = { cluster: MapCluster; isSelected: boolean; onPress: () => void };

/** Several places that would cover each other. */
export const NewYearGameMapClusteredMarker = ({
  cluster: { clusterId, coordinate, pointCount },
  isSelected,
  onPress,
}: NewYearGameMapClusteredMarkerProps) => (
  <MapMarker
    identifier={`marker-cluster-${clusterId}`}
    coordinate={coordinate}
    zIndex={isSelected ? 1 : 0}
    tracksViewChanges={usePictureChanges(`${pointCount} ${isSelected}`)}
    onPress={onPress}
  >
    <View style={[styles.disc, isSelected && styles.selected]}>
      <TextVelmora
        font="VelmoraSansHeadBold"
        size={14}
        color={isSelected ? APP_COLORS.WHITE : APP_COLORS.FIRE_RED_2}
      >
        {pointCount}
      </TextVelmora>
    </View>
  </MapMarker>
);

const styles = StyleSheet.create({
  disc: {
    ...scaleCircle(35),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleHorizontal(1.5),
    borderColor: APP_COLORS.FIRE_RED_2,
    backgroundColor: APP_COLORS.WHITE,
  },
  selected: { backgroundColor: APP_COLORS.FIRE_RED_2 },
});
