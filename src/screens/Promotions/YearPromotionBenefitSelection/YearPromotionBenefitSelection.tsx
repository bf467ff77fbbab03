/*
 * Lists the promotion's benefits as cards, of which one can be chosen, and leads on to the next
 * step of the order. The choice lives here as an index until the button is pressed; only then does
 * `goOn` write the benefit to the store and pick the route. Without a promotion the list is empty
 * and the button stays disabled.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import { findBenefitMileageForTariff } from '@/base/findBenefitMileageForTariff';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { useKept } from '@/shared/useKept';
import { setSelectedBenefit } from '@/store/order/orderSlice';
import { selectIsPriorityRent } from '@/store/order/selectIsPriorityRent';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { BenefitCard } from './BenefitCard';

/** A faithful customer chooses what the next subscription brings on top. */
export function YearPromotionBenefitSelection({
  navigation,
  route,
}: ScreenProps<'YearPromotionBenefitSelection'>) {
  const store = useStore<RootState>();
  const yearPromotion = useAppSelector(selectFreedomYearPromotion);
  const plan = useKept(useAppSelector(({ order }) => order.plan));
  // Undefined means that nothing is chosen. Index 0 is a real choice, so it has to be compared
  // with undefined and not tested for truth.
  const [selectedIndex, setSelectedIndex] = useState<number>();

  const benefits = yearPromotion?.benefits ?? [];
  const selectedBenefit = selectedIndex === undefined ? undefined : benefits[selectedIndex];
  // One figure for the whole list, handed to each card. With the plan FULL and a benefit of 1000
  // km that names 2500 for FULL, the card shows 2 500 km.
  const mileage = findBenefitMileageForTariff(plan?.priceType ?? '', benefits);

  // The benefit is stored before any navigation, so the next screen finds it there. Priority rent
  // is asked first and wins even when `hasPreOrder` is set.
  function goOn() {
    store.dispatch(setSelectedBenefit(selectedBenefit));
    // Reads the store at the moment of the press, so the answer does not depend on the last
    // render.
    if (selectIsPriorityRent(store.getState())) navigation.navigate('RentMapSelect');
    else if (route.params?.hasPreOrder) navigation.navigate('RentFreedomOptions');
    else navigation.navigate('RentCalendarFreedom', { single: true });
  }

  // Name and count together form the key of a card, so two benefits of one promotion must differ
  // in at least one of them.
  return (
    <Page
      why="choose_bonus"
      bottom={<StepButton locale="choose" disabled={!selectedBenefit} onPress={goOn} />}
      contentContainerStyle={styles.page}
    >
      {benefits.map((benefit, index) => (
        <BenefitCard
          key={`${benefit.name} ${benefit.count}`}
          benefit={benefit}
          mileage={mileage}
          isEven={index % 2 === 0}
          isSelected={index === selectedIndex}
          onPress={() => setSelectedIndex(index)}
        />
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({ page: { gap: scaleHorizontal(16) } });
