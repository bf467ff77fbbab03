/*
 * Draws one map marker in the place of a cluster. The cluster's id goes into the marker's
 * identifier, and its point count into both the spoken label and the default disc. The same count
 * goes to `usePictureChanges`, whose result decides whether the marker tracks changes of its view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';
import type { MapCluster } from '@platform/ClusteredMapView.types';
import { MapMarker } from '@platform/MapMarker';

import { usePictureChanges } from './usePictureChanges';

type ClusterMarkerProps = {
  cluster: MapCluster;
  onPress: () => void;
  /** How it looks; a white disc when absent. */
  children?: ReactNode;
};

/** Stands for several pins that would cover each other, and says how many. */
export function ClusterMarker({
  cluster: { clusterId, coordinate, pointCount },
  onPress,
  children,
}: ClusterMarkerProps) {
  const { getLocale } = useLocale();
  // Children replace the disc together with its number, so a caller with its own look has to print
  // the count itself. `??` falls back to the disc only on null or undefined.
  return (
    <MapMarker
      identifier={`cluster-${clusterId}`}
      coordinate={coordinate}
      tracksViewChanges={usePictureChanges(pointCount)}
      accessibilityLabel={`${getLocale('dealerships')}: ${pointCount}`}
      onPress={onPress}
    >
      {children ?? (
        <View style={styles.circle}>
          <TextVelmora font="VelmoraSansHeadBold" size={13} position="center">
            {pointCount}
          </TextVelmora>
        </View>
      )}
    </MapMarker>
  );
}

const styles = StyleSheet.create({
  circle: {
    ...scaleCircle(30),
    justifyContent: 'center',
    borderWidth: scaleHorizontal(2),
    borderColor: APP_COLORS.VELMORA_BLUE,
    backgroundColor: APP_COLORS.WHITE,
  },
});
