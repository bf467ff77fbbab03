/*
 * Shows the parking place on a map, with the steps to take before the rent ends and the button
 * that ends it. The place comes from the parent and may arrive late, so the map starts on a
 * default region. Once the map is ready, the customer's position is watched, and each report moves
 * the view back to the parking place. The button calls the parent directly, or only after a
 * confirmation when the subscription ends early.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import { USER_DEFAULT_REGION } from '@/base/regions';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { Icon } from '@/shared/Icon';
import { APP_MAP_STYLE } from '@/shared/map/APP_MAP_STYLE';
import { UserMarker } from '@/shared/map/UserMarker';
import { Page } from '@/shared/pages/Page';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { MapView } from '@platform/MapView';
import type { MapHandle } from '@platform/MapView.types';
import { position } from '@platform/position';

import { EarlySubscriptionFinishConfirmationModal } from './EarlySubscriptionFinishConfirmationModal';

/**
 * The part of the world that the map shows, in degrees: 0.02 of latitude is a little over 2 km.
 */
const STREETS = { latitudeDelta: 0.02, longitudeDelta: 0.02 };

type RentFinishProps = Partial<ScreenProps<'RentFinish'>> & {
  /** Where the car has to be left. Empty, and 0, until it is known. */
  place?: string;
  address?: string;
  parkLat?: number;
  parkLng?: number;
  /**
   * Passed to the finish button while the parent's check is running.
   */
  pending?: boolean;
  /**
   * Does the actual ending; this component only decides whether to ask first.
   */
  onButtonPress?: () => void;
};

/** Where the car has to be left, and what to do there before the rent ends. */
export function RentFinish({
  place,
  address,
  parkLat = 0,
  parkLng = 0,
  pending,
  onButtonPress,
}: RentFinishProps) {
  const isEarly = useAppSelector((state) => state.profile.isEarlySubscriptionFinishInProgress);
  const [isAsking, setIsAsking] = useState(false);
  const map = useRef<MapHandle>(null);
  // Kept as state and not as a ref, because the change has to start the watching of the position.
  const [isMapReady, setIsMapReady] = useState(false);
  // The defaults of 0 count as unknown, so no marker is drawn at 0, 0. One region serves the map,
  // the marker and the animation.
  const region = parkLat && parkLng ? { latitude: parkLat, longitude: parkLng, ...STREETS } : undefined;

  // Shared by the marker, the banner and the position reports. It does nothing until both the
  // place and the map are there, so each of them may call it at any time.
  function showPark() {
    if (region && isMapReady) map.current?.animateToRegion(region);
  }
  // Waits for the map, so the customer is not asked for the permission before there is something
  // to move.
  usePositionReports(isMapReady, showPark);

  return (
    <Page
      contentContainerStyle={styles.page}
      bottom={
        <StepButton
          locale="complete"
          pending={pending}
          onPress={isEarly ? () => setIsAsking(true) : onButtonPress}
        />
      }
    >
      <View style={styles.map}>
        <MapView
          ref={map}
          loadingEnabled
          followsUserLocation
          style={commonStyles.fill}
          customMapStyle={APP_MAP_STYLE}
          initialRegion={{ ...USER_DEFAULT_REGION, ...STREETS }}
          region={region}
          onMapReady={() => setIsMapReady(true)}
        >
          {region && (
            <UserMarker id="parkMarker" coordinate={region} accessibilityLabel={place} onPress={showPark} />
          )}
        </MapView>
        {place && address && (
          <Touchable style={styles.banner} onPress={showPark}>
            <Icon of={MapPin} color={APP_COLORS.VELMORA_BLUE} />
            <View style={styles.texts}>
              <TextVelmora look="textStrong">{place}</TextVelmora>
              <TextVelmora look="secondLine">{address}</TextVelmora>
            </View>
          </Touchable>
        )}
      </View>
      <View>
        {steps.map((step, index) => (
          <View key={step} style={[styles.step, index > 0 && styles.line]}>
            <TextVelmora look="pageTitle" accessibilityRole="text" style={styles.number}>
              {index + 1}
            </TextVelmora>
            <TextVelmora look="text" locale={step} style={styles.texts} />
          </View>
        ))}
      </View>
      <ModalWindowFrame
        visibleState={isAsking}
        modalClose={() => setIsAsking(false)}
        modalWindow={
          <EarlySubscriptionFinishConfirmationModal
            modalClose={() => setIsAsking(false)}
            onFinishSubscriptionPress={() => {
              // The question is closed before the parent is called, as the parent may open a
              // dialog of its own about the car's place.
              setIsAsking(false);
              onButtonPress?.();
            }}
          />
        }
      />
    </Page>
  );
}

/**
 * The order is what the customer sees, as the numbers come from the index. Each entry is also the
 * key of its row, so none may appear twice.
 */
const steps: LocaleKey[] = [
  'park_the_car',
  'turn_off_engine',
  'put_keys_and_docs_in_car_glove_box',
  'do_not_forget_your_clothes',
  'leave_car_and_finish_your_subscribe',
];

/** Tells that the customer has moved. Whoever doesn't share the position gets by without. */
function usePositionReports(isWanted: boolean, onMove: () => void) {
  const { getLocale } = useLocale();
  // Always runs the latest callback. A place that arrives after the watching has begun is
  // therefore used, with no need to start the watch again.
  const report = useEffectEvent(onMove);
  // Kept out of the effect's dependencies in the same way, so that a change of language does not
  // ask for the permission a second time.
  const askForPermission = useEffectEvent(() =>
    position.requestPermission({
      title: getLocale('the_permission_to_access_geolocation'),
      message: getLocale('allow_geolocation_usage'),
    }),
  );

  useEffect(() => {
    if (!isWanted) return;
    // The permission can be granted after the screen has gone. Without this flag a watch would
    // then start that nobody stops.
    let isOpen = true;
    let stop: (() => void) | undefined;
    // The second handler swallows a failed request: the page works without the position, and the
    // rejection would otherwise go unhandled.
    askForPermission().then(
      (isGranted) => {
        // The reported position itself is not used; the report only serves as a signal that
        // something has moved.
        if (isGranted && isOpen) stop = position.watch(() => report());
      },
      () => undefined,
    );
    // Covers both moments of leaving: before the permission is answered the flag prevents the
    // watch, and afterwards the stored function ends it.
    return () => {
      isOpen = false;
      stop?.();
    };
  }, [isWanted]);
}

/**
 * The negative margin cancels the padding of the page, so the map reaches both edges; the banner
 * on it adds the same padding again to stay in line with the text. The fixed width of the numbers
 * lets the steps start at one column.
 */
const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(12), paddingTop: 0 },
  map: { height: scaleHorizontal(230), marginHorizontal: -PAGE_PADDING },
  banner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    paddingHorizontal: PAGE_PADDING,
    paddingVertical: scaleHorizontal(8),
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  texts: { flex: 1 },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaleHorizontal(56),
    paddingVertical: scaleHorizontal(4),
  },
  line: { borderTopWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_PINK },
  number: { width: scaleHorizontal(40) },
});
