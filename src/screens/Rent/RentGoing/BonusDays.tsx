/*
 * Draws one line about bonus days in a rent. It finds the benefit of the DAYS type, compares its
 * count with the whole days left and says either that the bonus is still to come or that it is
 * being used.
 */
import Gift from 'lucide-react-native/icons/gift';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { declOfNum, getLocalizedDeclDays } from '@/base/plurals';
import { BENEFIT_TYPES } from '@/base/promotions';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useKept } from '@/shared/useKept';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getDuration } from './rentClock';

type BonusDaysProps = { driving: Driving; dealerTimezone: number };

/** The days that a promotion has given. They are the last ones of the rent. */
export function BonusDays({ driving: { benefits: given, all_dates }, dealerTimezone }: BonusDaysProps) {
  const benefits = useKept(given);
  const { getLocale } = useLocale();
  // No benefits, no entry of this type and a count of zero all end in nothing being drawn.
  const benefitDays = benefits?.find(({ name }) => name === BENEFIT_TYPES.DAYS)?.count;
  if (!benefitDays) return null;

  // Part of a day is cut off. A rent without `all_dates` counts as 0 days left, which gives the
  // text for days in use.
  const daysLeft = all_dates ? Math.trunc(getDuration(all_dates.date_end, dealerTimezone).diffDays) : 0;
  // With 3 bonus days, 10.6 days left become 10, and 10 > 3 shows the gift. At 3.9 left the
  // comparison is 3 > 3, so the bonus days have begun.
  const isToCome = daysLeft > benefitDays;
  return (
    <View style={styles.line}>
      <Icon of={isToCome ? Gift : Info} />
      {isToCome ? (
        <TextVelmora look="text" style={styles.text}>
          {getLocale('you_have_bonus')}
          <TextVelmora look="textStrong" color={APP_COLORS.VELMORA_BLUE}>
            {`${benefitDays} ${declOfNum(benefitDays, getLocalizedDeclDays())}`}
          </TextVelmora>
        </TextVelmora>
      ) : (
        <TextVelmora look="text" locale="using_bonus_days" style={styles.text} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: scaleHorizontal(56),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  text: { flex: 1 },
});
