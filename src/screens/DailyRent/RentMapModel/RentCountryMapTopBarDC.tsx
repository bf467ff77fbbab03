/*
 * Shows a pill that reads the chosen dealership from the `mapCountry` slice, so a choice
 * dispatched elsewhere changes it without a prop. With a dealership it shows name and address.
 * Without one it asks for a choice, and `whereabouts` decides what follows: nothing for `near`, a
 * hint for `unknown`, a hint and a way to the home screen for `far`.
 */
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { shallowEqual } from 'react-redux';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import type { Whereabouts } from '@/shared/map/findCustomer';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { overMap } from './overMap';

/** The chosen dealership, or the request to choose one, with what the customer should know about the map. */
export function RentCountryMapTopBarDC({ whereabouts }: { whereabouts: Whereabouts }) {
  // With nothing chosen all three are undefined, and the missing `_id` selects the request below.
  // `shallowEqual` compares one level deep: a copy with equal fields causes no render, a new
  // nested object still does.
  const { _id, rus_name, address } =
    useAppSelector((state) => state.mapCountry.selectedDealership, shallowEqual) ?? {};
  // The key mounts a new view for another dealership; without it the fade would not run again,
  // since `entering` plays on mount.
  return (
    <Animated.View
      key={_id}
      entering={_id ? FadeIn.duration(200) : undefined}
      style={[overMap.surface, styles.pill]}
    >
      {_id ? (
        <>
          <TextVelmora look="cardTitle" position="center" numberOfLines={1}>
            {rus_name}
          </TextVelmora>
          <TextVelmora look="caption" position="center" numberOfLines={1} color={APP_COLORS.TEXT_DARK_GRAY_3}>
            {address}
          </TextVelmora>
        </>
      ) : (
        <>
          <TextVelmora
            look="secondLine"
            font="VelmoraSansTextMedium"
            position="center"
            locale="select_dealership"
          />
          {whereabouts !== 'near' && (
            <TextVelmora look="caption" position="center" locale={hints[whereabouts]} />
          )}
          {whereabouts === 'far' && (
            <TextVelmora
              look="secondLine"
              font="VelmoraSansTextMedium"
              position="center"
              color={APP_COLORS.VELMORA_BLUE}
              decoration
              locale="choose_another_city"
              onPress={navigationResetToHome}
            />
          )}
        </>
      )}
    </Animated.View>
  );
}

/**
 * `near` needs no entry because the render asks for a hint only when the value is another one.
 */
const hints = { far: 'far_from_map', unknown: 'map_without_position' } as const;

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    maxWidth: scaleHorizontal(280),
    paddingHorizontal: scaleHorizontal(24),
    paddingVertical: scaleHorizontal(8),
    borderRadius: scaleHorizontal(26),
  },
});
