import { memo, useDeferredValue, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { CountryDealership } from '@/api/dealerships';
import { generateEdgePadding } from '@/base/maps';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { DealershipMap, fitToCoordinates } from '@/shared/map/DealershipMap';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import type { ClusteredMapHandle } from '@platform/ClusteredMapView.types';
import type { Coordinates } from '@platform/position.types';

import { filterDealershipsByCar, getPlacesInSight, transformDealershipsLocation } from './countryMapRules';
import type { CountryDealershipOnMap } from './countryMapRules';
import { RentCountryMapButtonMyLocation } from './RentCountryMapButtonMyLocation';
import { RentCountryMapMarker } from './RentCountryMapMarker';
import { RentCountryMapMarkerCluster } from './RentCountryMapMarkerCluster';
import { RentCountryMapMarkerMyLocation } from './RentCountryMapMarkerMyLocation';

type RentCountryMapClusteredProps = {
  dealerships: CountryDealership[];
  customer?: Coordinates;
  /** Chooses a dealership, and tells whether it can be chosen. */
  onPressMarker: (id: string) => boolean;
};

/** Degrees in sight before the dealerships are known. */
const CITY = { latitudeDelta: 0.75, longitudeDelta: 0.75 };
const STREET_ZOOM = 17;
const FLIGHT = { duration: 1000 };

/** The dealerships that have the car in front. */
export function RentCountryMapClustered(props: RentCountryMapClusteredProps) {
  const model = useAppSelector((state) => state.mapCountry.selectedModel?.enum);
  // The cards go first: the map follows as soon as the phone has time.
  return <Suppliers model={useDeferredValue(model)} {...props} />;
}

type SuppliersProps = RentCountryMapClusteredProps & { model?: string };

const Suppliers = memo(({ model, dealerships, customer, onPressMarker }: SuppliersProps) => {
  const map = useRef<ClusteredMapHandle<CountryDealershipOnMap>>(null);
  const [isMapReady, setIsMapReady] = useState(false);
  const [initialRegion] = useState(() => ({ ...USER_DEFAULT_REGION, ...CITY }));

  const chosenId = useAppSelector((state) => state.mapCountry.selectedDealershipId);

  // Lists stay the same as long as nothing in them changes: the map sorts its markers anew for each new one. And
  // each dealership stays the same for all models, so that its marker need not be drawn again.
  const places = useMemo(() => transformDealershipsLocation(dealerships), [dealerships]);
  const suppliers = useMemo(() => (model ? filterDealershipsByCar(places, model) : []), [places, model]);
  // The chosen one stands by itself, so that no cluster ever swallows it.
  const others = useMemo(() => suppliers.filter(({ _id }) => _id !== chosenId), [suppliers, chosenId]);
  const chosen = suppliers.find(({ _id }) => _id === chosenId);

  const { top, bottom } = useSafeAreaInsets();
  const edgePadding = useMemo(
    () =>
      generateEdgePadding({
        top: top + scaleVertical(150),
        right: scaleHorizontal(45),
        bottom: bottom / 3 + scaleVertical(280),
        left: scaleHorizontal(45),
      }),
    [top, bottom],
  );

  const showSuppliers = useEffectEvent(() => {
    const { latitude, longitude } = USER_DEFAULT_REGION;
    fitToCoordinates(
      map.current,
      getPlacesInSight(suppliers, { latitude, longitude }, customer),
      edgePadding,
    );
  });
  // Whoever comes back to the map finds it where it was, unless it shows other dealerships now.
  const supplierIds = suppliers.map(({ _id }) => _id).join();
  useEffect(() => {
    if (isMapReady) showSuppliers();
  }, [isMapReady, model, supplierIds]);

  function press({ _id, location }: CountryDealershipOnMap) {
    if (onPressMarker(_id)) map.current?.animateCamera({ center: location, zoom: STREET_ZOOM }, FLIGHT);
  }

  return (
    <>
      <DealershipMap
        ref={map}
        style={StyleSheet.absoluteFill}
        initialRegion={initialRegion}
        showsUserLocation={false}
        maxZoomLevel={18.5}
        zoomTapEnabled={false}
        edgePadding={edgePadding}
        onMapReady={() => setIsMapReady(true)}
        data={others}
        renderMarker={(dealership) => (
          <RentCountryMapMarker key={dealership._id} dealership={dealership} onPress={press} />
        )}
        renderCluster={(cluster, zoomIn) => (
          <RentCountryMapMarkerCluster cluster={cluster} onPress={zoomIn} />
        )}
      >
        {chosen && <RentCountryMapMarker key={chosen._id} isChosen dealership={chosen} onPress={press} />}
        {customer && <RentCountryMapMarkerMyLocation coordinate={customer} />}
      </DealershipMap>
      {customer && (
        <RentCountryMapButtonMyLocation
          onGoToMyLocation={() => map.current?.animateCamera({ center: customer }, FLIGHT)}
        />
      )}
    </>
  );
});
