/*
 * Shows a plan's promotion as one sentence beside a gift icon. The sentence is put together from
 * localised pieces around PriorityRentText, which gets the promotion and the kilometres found for
 * this plan's price type.
 */
import Gift from 'lucide-react-native/icons/gift';
import { StyleSheet, View } from 'react-native';

import type { YearPromotion } from '@/api/promotions';
import { findBenefitMileageForTariff } from '@/base/findBenefitMileageForTariff';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BENEFIT_TYPES } from '@/base/promotions';
import { Icon } from '@/shared/Icon';
import { PriorityRentText } from '@/shared/texts/PriorityRentText';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/**
 * The price type matters because a benefit can hold a count for each type: 5000 in general, for
 * example, but 3000 for LIGHT.
 */
type PromotionLineProps = { promotion: YearPromotion; /** Of the plan. */ priceType: string };

/** "Бонус: дополнительные 5 000 км или 30 дней подписки" */
export function PromotionLine({ promotion, priceType }: PromotionLineProps) {
  const { getLocale } = useLocale();
  // The closing words fit only after days, so the last benefit decides: kilometres followed by
  // days get them, kilometres alone don't. Without benefits the comparison is with undefined and
  // gives false.
  const endsWithDays = promotion.benefits?.at(-1)?.name === BENEFIT_TYPES.DAYS;
  return (
    <View style={styles.line}>
      <Icon of={Gift} size={20} color={APP_COLORS.VELMORA_BLUE} />
      <TextVelmora look="secondLine" style={styles.text}>
        {`${getLocale('bonus')}: ${getLocale('additional')} `}
        <PriorityRentText
          yearPromotion={promotion}
          mileageForTariff={findBenefitMileageForTariff(priceType, promotion.benefits)}
        />
        {endsWithDays && getLocale('of_subscription')}
      </TextVelmora>
    </View>
  );
}

/**
 * The flexible text takes the room that the icon leaves, so a long sentence wraps instead of
 * running out of the line.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    marginTop: scaleHorizontal(4),
    paddingTop: scaleHorizontal(12),
    borderTopWidth: 1,
    borderTopColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  text: { flex: 1 },
});
