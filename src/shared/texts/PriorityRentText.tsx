/*
 * Turns each benefit into a blue text and puts a plain separator before all but the first. It
 * returns a list of fragments without a wrapper, so it can stand inside a parent text. With no
 * promotion or no benefits it draws nothing.
 */
import { Fragment } from 'react';

import type { YearPromotion } from '@/api/promotions';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { useLocale } from '@packages/localisation';

import { getFormattedBenefit } from './getFormattedBenefit';
import { TextVelmora } from './TextVelmora';

type PriorityRentTextProps = {
  yearPromotion?: Pick<YearPromotion, 'benefits' | 'both'> | null;
  textSize?: number;
  /** What a plan gives instead of the benefit's own kilometres. */
  mileageForTariff?: number;
};

/** "5 000 км или 30 дней": the benefits of a promotion, within a sentence. */
export function PriorityRentText({ yearPromotion, textSize = 14, mileageForTariff }: PriorityRentTextProps) {
  const { getLocale } = useLocale();
  // One separator serves all the gaps. No blanks are added around it, so the spacing depends on
  // the localised text. Blanks inside a benefit become non-breaking, which leaves line breaks to
  // the separator.
  const separator = getLocale(yearPromotion?.both ? 'and' : 'promotion_about_rules_text_3');
  return yearPromotion?.benefits?.map((benefit, index) => (
    <Fragment key={benefit.name}>
      {index > 0 && <TextVelmora size={textSize}>{separator}</TextVelmora>}
      <TextVelmora font="VelmoraSansHeadMedium" size={textSize} color={APP_COLORS.VELMORA_BLUE}>
        {getFormattedBenefit(benefit, mileageForTariff, getLocale).replaceAll(' ', NBSP)}
      </TextVelmora>
    </Fragment>
  ));
}
