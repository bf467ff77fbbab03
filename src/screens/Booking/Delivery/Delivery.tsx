/*
 * Lets the customer pick an address by moving a map under a fixed pin. The map reports its
 * movements to `useDelivery`, which looks up the address of the centre once the map rests. A
 * search and the phone's position move the map through the shared ref, so they end in the same
 * lookup as a finger does. The chosen address and its coordinates go back through the `onLocation`
 * callback in the route parameters, and the screen closes.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { LoadingBars } from '@/shared/loading/LoadingBars';
import { APP_MAP_STYLE } from '@/shared/map/APP_MAP_STYLE';
import { Bottom } from '@/shared/pages/Bottom';
import { MapPin } from '@/shared/pictures/MapPin';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { MapView } from '@platform/MapView';

import { START, useDelivery } from './useDelivery';

/** The customer moves the map until its pin stands where the car is wanted. */
export function Delivery({ navigation, route }: ScreenProps<'Delivery'>) {
  const { getLocale } = useLocale();
  // `place` gathers what is left and is spread into Address below, which needs the centre, the
  // address and the loading state together.
  const { map, search, isNotFound, changeSearch, onSearch, locate, onStart, onRest, ...place } =
    useDelivery();
  const { address, centre } = place;

  function choose() {
    // Neither an empty address (the service knows none here) nor an absent one (not known yet) can
    // be handed over. The focus check stops a second press from going back twice, as the screen
    // loses focus with the first.
    if (!address || !centre || !navigation.isFocused()) return;
    route.params.onLocation?.({ address, latitude: centre.latitude, longitude: centre.longitude });
    navigation.goBack();
  }

  // The pin lies over the map but takes no touches, so a finger put on it still drags the map.
  // `locate` waits until the map is ready, because it moves the map through the ref.
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        <TextField
          icon={Search}
          accessibilityLabel={getLocale('find_address')}
          placeholder={getLocale('find_address')}
          error={isNotFound && 'address_not_found'}
          autoCapitalize="sentences"
          autoComplete="off"
          autoCorrect={false}
          returnKeyType="done"
          submitBehavior="blurAndSubmit"
          value={search}
          onChangeText={changeSearch}
          onSubmitEditing={onSearch}
        />
        <Address {...place} />
      </View>
      <View style={styles.fill}>
        <MapView
          ref={map}
          style={styles.fill}
          customMapStyle={APP_MAP_STYLE}
          initialRegion={START}
          onMapReady={locate}
          onRegionChangeStart={onStart}
          onRegionChangeComplete={onRest}
        />
        <View pointerEvents="none" style={styles.pin}>
          <MapPin />
        </View>
      </View>
      <Bottom>
        <StepButton locale="choose" disabled={!address} onPress={choose} />
      </Bottom>
    </View>
  );
}

/**
 * Derived from the hook's return type, so a change there shows up here when types are checked.
 */
type AddressProps = Pick<ReturnType<typeof useDelivery>, 'centre' | 'address' | 'loading'>;

/** The address under the pin, or what to do while there is none. */
function Address({ centre, address, loading: { problem, onRetry } }: AddressProps) {
  // Has to come first: without a centre no address is asked for, and the branches below could show
  // loading bars for nothing.
  if (!centre) return <TextVelmora look="text" locale="move_map_or_find" position="center" />;
  if (address) {
    return (
      <TextVelmora look="text" font="VelmoraSansTextBold" aria-live="polite" position="center">
        {address}
      </TextVelmora>
    );
  }
  // An empty string is an answer, while an undefined address falls through to the problems and the
  // bars. A plain falsy check would mix the two up.
  if (address === '') return <TextVelmora look="text" locale="no_address_here" position="center" />;
  if (problem === 'offline') return <TextVelmora look="text" locale="no_internet" position="center" />;
  if (problem)
    return <TextVelmora look="text" locale="retry" position="center" decoration onPress={onRetry} />;
  return <LoadingBars style={styles.bars} />;
}

/**
 * The pin's left margin is half its width (18 of 36), which centres it. The top margin lifts it by
 * 45 of its 48, so the lowest 3 hang below the middle. Its size and both margins have to change
 * together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  fill: { flex: 1 },
  top: { gap: scaleHorizontal(12), padding: scaleHorizontal(16), paddingTop: scaleHorizontal(8) },
  bars: { width: '60%', alignSelf: 'center' },
  // Its tip stands on the middle of the map.
  pin: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: scaleHorizontal(36),
    height: scaleHorizontal(48),
    marginTop: scaleHorizontal(-45),
    marginLeft: scaleHorizontal(-18),
  },
});
