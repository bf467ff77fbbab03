import { memo, startTransition, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { StepButton } from '@/shared/buttons/StepButton';
import { Quiet } from '@/shared/cards/Quiet';
import { layoutAnimationConfigEmpty } from '@/shared/layoutAnimations';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';
import { afterInteractions } from '@platform/afterInteractions';
import { animateNextLayout } from '@platform/animateNextLayout';
import type { ClusteredMapHandle } from '@platform/ClusteredMapView.types';
import { toast } from '@platform/toast';

import { DealershipList } from './DealershipList';
import type { DealershipListHandle } from './DealershipList';
import { DealershipMap, fitToCoordinates } from './DealershipMap';
import { filterDCWithCount, hasCars } from './dealershipRules';
import type { NearDealership, Stock } from './dealershipRules';
import type { Whereabouts } from './findCustomer';
import { UserMarker } from './UserMarker';

type DealershipChoiceProps = {
  /** What `findDealerships` has brought; absent while it is `loading`. */
  found?: { dealerships: NearDealership[]; whereabouts: Whereabouts };
  loading: LoadingProps;
  stock?: Stock;
  /** The key of what the button under the chosen dealership says. */
  button?: LocaleKey;
  /** The key of why nothing can be chosen; by default, nobody has the car. */
  whyEmpty?: LocaleKey;
  isSending?: boolean;
  onPressPark: (dealership: NearDealership) => void;
  /**
   * The map keeps all of the city in sight, with every dealership in it, and one is chosen at all times, the nearest
   * first. Otherwise it moves to those that have the car, and a second press takes the choice back.
   */
  isWholeCity?: boolean;
  /** Its height. By default it takes a good half of the page. */
  mapStyle?: StyleProp<ViewStyle>;
};

/** Degrees in sight at first: all of a city. From nearer, the pins would crowd while the map moves out. */
const CITY = { latitudeDelta: 0.4, longitudeDelta: 0.4 };
/** Milliseconds in which the list takes its place before the map begins to move. */
const FIT_DELAY = 600;

/** Where the car is handed over: a map, and under it the same dealerships as a list, the nearest first. */
export const DealershipChoice = (props: DealershipChoiceProps) =>
  // After a problem there is another map, which has to become ready first.
  props.loading.problem ? <Loading {...props.loading} /> : <MapAndList {...props} />;

function MapAndList({
  found,
  loading,
  stock = 'vehicles_count',
  button = 'to_get_here',
  whyEmpty = 'no_dealership_has_car',
  isSending,
  onPressPark,
  isWholeCity = false,
  mapStyle,
}: DealershipChoiceProps) {
  const { getLocale } = useLocale();
  const map = useRef<ClusteredMapHandle<NearDealership>>(null);
  const list = useRef<DealershipListHandle>(null);
  const [isMapReady, setIsMapReady] = useState(false);
  const [initialRegion] = useState(() => ({ ...USER_DEFAULT_REGION, ...CITY }));
  const [pressed, setPressed] = useState<NearDealership>();

  const dealerships = found?.dealerships;
  const chosen = pressed ?? (isWholeCity ? dealerships?.[0] : undefined);
  // The map sorts its pins anew for each new list.
  const [suppliers, pins] = useMemo(() => {
    const withCars = filterDCWithCount(dealerships ?? [], stock);
    return [withCars, isWholeCity ? (dealerships ?? []) : withCars];
  }, [dealerships, stock, isWholeCity]);

  function showOnMap(dealership?: NearDealership) {
    const places = dealership ? [dealership] : suppliers;
    fitToCoordinates(
      map.current,
      places.map(({ location }) => location),
    );
  }

  const showFound = useEffectEvent(() => showOnMap(chosen));
  useEffect(() => {
    if (!dealerships || !isMapReady || isWholeCity) return;
    const timer = setTimeout(() => showFound(), FIT_DELAY);
    return () => clearTimeout(timer);
  }, [dealerships, isMapReady, isWholeCity]);

  /** Chooses a dealership, or takes the choice back. The row comes to the top, or just into sight with its button. */
  function onSelectPak(dealership: NearDealership, place: 'top' | 'inSight') {
    const isTakenBack = !isWholeCity && dealership === chosen;
    const next = isTakenBack ? undefined : dealership;
    animateNextLayout(layoutAnimationConfigEmpty);
    // The rows are many: their change must not hold up a finger that goes on.
    startTransition(() => setPressed(next));
    afterInteractions(() => showOnMap(next));
    if (next) list.current?.scrollToItem(next, place);
  }

  function onPinPress(dealership: NearDealership) {
    if (!hasCars(dealership, stock)) toast.show(getLocale('car_not_available'));
    onSelectPak(dealership, 'top');
  }

  const hint = suppliers.length > 0 ? found && HINTS[found.whereabouts] : whyEmpty;

  return (
    <View style={styles.page}>
      <DealershipMap
        ref={map}
        style={mapStyle ?? styles.map}
        initialRegion={initialRegion}
        onMapReady={() => setIsMapReady(true)}
        data={pins}
        renderMarker={(dealership) => (
          <Pin
            key={dealership.last_id}
            dealership={dealership}
            isChosen={dealership === chosen && hasCars(dealership, stock)}
            onPress={onPinPress}
          />
        )}
      />
      <DealershipList
        ref={list}
        style={styles.list}
        dealerships={suppliers}
        chosen={chosen}
        onPress={(dealership) => onSelectPak(dealership, 'inSight')}
        button={
          <StepButton locale={button} pending={isSending} onPress={() => chosen && onPressPark(chosen)} />
        }
      >
        {found ? hint && <Quiet locale={hint} style={styles.hint} /> : <LoadingPart {...loading} />}
      </DealershipList>
    </View>
  );
}

type PinProps = {
  dealership: NearDealership;
  isChosen: boolean;
  onPress: (dealership: NearDealership) => void;
};

const Pin = memo(
  ({ dealership, isChosen, onPress }: PinProps) => (
    <UserMarker
      id={`${dealership.enum}${dealership.details?.vehicles_count}`}
      coordinate={dealership.location}
      accessibilityLabel={dealership.rus_name}
      isChosen={isChosen}
      onPress={() => onPress(dealership)}
    />
  ),
  // What a press does changes only together with these, as for the rows of the list.
  (before, now) => before.dealership === now.dealership && before.isChosen === now.isChosen,
);

const HINTS = { near: null, far: 'far_from_dealerships', unknown: 'distances_from_centre' } as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  map: { flexGrow: 65, flexBasis: 0 },
  list: { flexGrow: 40, flexBasis: 0 },
  hint: { marginTop: scaleVertical(12) },
});
