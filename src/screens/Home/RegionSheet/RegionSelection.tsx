/*
 * Lists the cities as radio buttons, or shows the loading part while the list is empty. A press
 * moves the mark at once but reports the city only after MARK_TIME, through a timer that the next
 * press replaces. Storing the city and closing the sheet are left to `onSelectRegion`.
 */
import Check from 'lucide-react-native/icons/check';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RegionCity } from '@/base/regions';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import type { LoadingProps } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleHorizontal } from '@packages/scaling';

/** Milliseconds in which the customer sees the mark on the new city. */
const MARK_TIME = 150;

type RegionSelectionProps = {
  /**
   * Names must be unique: they are the keys of the list and decide which city is marked.
   */
  cities: RegionCity[];
  userCity: string | null;
  /** Shown while there are no cities. */
  loading: LoadingProps;
  onSelectRegion: (city: string) => void;
};

export function RegionSelection({ cities, userCity, loading, onSelectRegion }: RegionSelectionProps) {
  const { bottom } = useSafeAreaInsets();
  // `userCity` only gives the first mark. From then on the mark follows the presses, and a later
  // change of the prop does not move it.
  const [selectedItem, setSelectedItem] = useState(userCity);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A timer left running after the sheet is gone would still report its city.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Only the last of several quick presses counts. With A pressed at 0 ms and B at 100 ms, A's
  // timer is cleared and B is reported at 250 ms. The analytics event is sent for both.
  function select(city: string) {
    APP_ANALYTIC_EVENTS.cities_popup_pressed(city);
    setSelectedItem(city);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onSelectRegion(city), MARK_TIME);
  }

  // The bottom inset is padding inside the scroll view, so the list runs to the screen's edge and
  // its last city can still be scrolled clear of it.
  return (
    <View style={styles.column}>
      <View style={styles.head}>
        <View style={styles.line} />
        <TextVelmora
          look="caption"
          font="VelmoraSansHeadBold"
          locale="select_region"
          accessibilityRole="header"
        />
        <View style={styles.line} />
      </View>
      <TextVelmora
        look="secondLine"
        locale="region_selection_description"
        color={APP_COLORS.DARK_GREY_2}
        style={styles.description}
      />
      {cities.length > 0 ? (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }} showsVerticalScrollIndicator={false}>
          {cities.map(({ name }) => (
            <City key={name} name={name} isSelected={name === selectedItem} onPress={select} />
          ))}
        </ScrollView>
      ) : (
        <LoadingPart {...loading} />
      )}
    </View>
  );
}

type CityProps = { name: string; isSelected: boolean; onPress: (name: string) => void };

/**
 * Passes its own name to `onPress`, so the list can give `select` itself to every row. The name
 * also serves as the locale key of the text.
 */
const City = ({ name, isSelected, onPress }: CityProps) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={isSelected}
    style={styles.city}
    onPress={() => onPress(name)}
  >
    <TextVelmora
      look="text"
      locale={name}
      color={isSelected ? APP_COLORS.VELMORA_BLUE : APP_COLORS.MAIN_DARK}
    />
    {isSelected && <Icon of={Check} size={20} color={APP_COLORS.VELMORA_BLUE} />}
  </Touchable>
);

const styles = StyleSheet.create({
  column: { flex: 1, paddingTop: scaleHorizontal(24), paddingHorizontal: scaleHorizontal(16) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  line: { flex: 1, height: 1, backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  description: { marginVertical: scaleHorizontal(16) },
  city: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scaleHorizontal(48),
    borderTopWidth: 1,
    borderTopColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
