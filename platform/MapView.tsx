import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import NativeMapView, { PROVIDER_GOOGLE } from 'react-native-maps';

import { toLayoutUnits } from './mapPlane/toLayoutUnits';
import type { MapRegion, MapViewProps } from './MapView.types';

const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };

export function MapView({ ref, style, isStill = false, onRegionChangeComplete, ...props }: MapViewProps) {
  const map = useRef<NativeMapView>(null);
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
      fitToCoordinates(points, { edgePadding = NO_PADDING, animated = true } = {}) {
        if (points.length === 0) return; // Android ends the application over an empty list
        map.current?.fitToCoordinates(points, { edgePadding: toLayoutUnits(edgePadding), animated });
      },
      animateCamera: (camera, options) => map.current?.animateCamera(camera, options),
    }),
    [],
  );

  return (
    <View style={style} pointerEvents={isStill ? 'none' : 'auto'}>
      <NativeMapView
        ref={map}
        provider={PROVIDER_GOOGLE}
        style={{ flex: 1 }}
        // Screens move the map themselves and bring their own buttons. A turned map would have no region.
        moveOnMarkerPress={false}
        showsMyLocationButton={false}
        toolbarEnabled={false}
        rotateEnabled={false}
        pitchEnabled={false}
        paddingAdjustmentBehavior="always"
        userInterfaceStyle="light" // Android would take the phone's dark one, which no other part of the application has
        onRegionChangeComplete={(region: MapRegion) => onRegionChangeComplete?.(region)}
        {...props}
      />
    </View>
  );
}
