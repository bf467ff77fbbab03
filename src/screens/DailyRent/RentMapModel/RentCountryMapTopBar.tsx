/*
 * Draws a row over the country map: a square back button and, filling the rest of the width, a box
 * with a calendar icon and the rent period. It keeps no state: both times come in as props, a
 * press goes out through `onBack`, and `lang` from `useLocale` decides how the months are written.
 */
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, View } from 'react-native';

import type { ClockTime } from '@/base/days';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { overMap } from './overMap';
import { formatRentPeriod } from './rentPeriod';

/**
 * Only the hour of `selectedTill` is printed, so both times should share it: 18:00 to 20:00 would
 * show 20:00 alone.
 */
type RentCountryMapTopBarProps = { selectedFrom: ClockTime; selectedTill: ClockTime; onBack: () => void };

/** The way back, and the days of the rent. */
export function RentCountryMapTopBar({ selectedFrom, selectedTill, onBack }: RentCountryMapTopBarProps) {
  const { getLocale, lang } = useLocale();
  return (
    <View style={styles.bar}>
      <Touchable
        accessibilityLabel={getLocale('back')}
        hitSlop={8}
        style={[overMap.box, styles.back]}
        onPress={onBack}
      >
        <Icon of={ChevronLeft} />
      </Touchable>
      <View style={[overMap.box, styles.period]}>
        <Icon of={CalendarDays} size={16} />
        <TextVelmora look="secondLine" numberOfLines={1} style={styles.text}>
          {formatRentPeriod(selectedFrom, selectedTill, lang)}
        </TextVelmora>
      </View>
    </View>
  );
}

/**
 * `back` is as wide as `overMap.box` is high, hence the square. `flexShrink` lets a long period be
 * cut to its one line instead of running out of the box.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: scaleHorizontal(12), paddingHorizontal: scaleHorizontal(16) },
  back: { width: scaleHorizontal(36) },
  period: { flex: 1, flexDirection: 'row', gap: scaleHorizontal(8), paddingHorizontal: scaleHorizontal(8) },
  text: { flexShrink: 1 },
});
