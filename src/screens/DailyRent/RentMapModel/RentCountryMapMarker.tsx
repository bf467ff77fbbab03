/*
 * Draws one dealership as a badge on the map: the number 1 usually, as a cluster shows its count,
 * or the logo when chosen. A press hands the whole dealership back to the map, which decides what
 * follows.
 */
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';

import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { BASE64_IMAGES } from '@/shared/pictures/BASE64_IMAGES';
import { scaleHorizontal } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';

import type { CountryDealershipOnMap } from './countryMapRules';
import { MarkerBadge } from './MarkerBadge';

type RentCountryMapMarkerProps = {
  dealership: CountryDealershipOnMap;
  /**
   * Raises the marker above its neighbours, from 0 to 1, and is the only state that changes its
   * picture.
   */
  isChosen?: boolean;
  /**
   * A marker may keep the function of an earlier render, since the comparison below ignores it.
   */
  onPress: (dealership: CountryDealershipOnMap) => void;
};

/** One dealership. The chosen one wears the maker's sign. */
export const RentCountryMapMarker = memo(
  ({ dealership, isChosen = false, onPress }: RentCountryMapMarkerProps) => (
    <MapMarker
      identifier={`marker_${dealership._id}`}
      coordinate={dealership.location}
      zIndex={isChosen ? 1 : 0}
      tracksViewChanges={usePictureChanges(String(isChosen))}
      accessibilityLabel={dealership.rus_name}
      onPress={() => onPress(dealership)}
    >
      <MarkerBadge>
        {isChosen ? <Image source={logo} tintColor="white" style={styles.logo} /> : 1}
      </MarkerBadge>
    </MapMarker>
  ),
  // What a press does changes with the dealerships alone. There are many, and each swipe draws the map anew.
  (before, now) => before.dealership === now.dealership && before.isChosen === now.isChosen,
);

/**
 * Built once, so that renders share the same source object.
 */
const logo = { uri: `data:image/png;base64,${BASE64_IMAGES.VELMORA_LOGO}` };

const styles = StyleSheet.create({ logo: { width: scaleHorizontal(20), height: scaleHorizontal(10) } });
