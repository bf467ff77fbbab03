/*
 * Connects the options hook and the promotion state to the shared page for monthly offers. The
 * hook holds the offer, the choice and the step to the contract, and this component adds the terms
 * as `facts`.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { selectFreedomYearPromotion, selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { chooseAnotherCar } from '../chooseAnotherCar';
import { MonthlyOptionsPage } from '../MonthlyOptionsPage';
import { MonthlyTerms } from './MonthlyTerms';
import { useRentOptions } from './useRentOptions';

/** The car that a monthly subscription would get, and what can be added to it. */
export function RentOptions({ navigation }: ScreenProps<'RentFreedomOptions'>) {
  // `offer` is absent while loading and when the car is taken, so the page shows `order.price`
  // until a monthly price is there.
  const { order, answer, offer, loading, options, choice, delivery, goOn } = useRentOptions(navigation);
  const promotion = useAppSelector(selectFreedomYearPromotion);
  // The bonus is looked up by the order type in capitals. Only whether there is one matters here:
  // it colours the included mileage.
  const bonusMileage = useAppSelector(selectPromoBonusMileage)?.[order.typeOrder?.toUpperCase() ?? ''];

  return (
    <MonthlyOptionsPage
      answer={answer}
      loading={loading}
      price={offer ? offer.month_price : order.price}
      options={options}
      choice={choice}
      delivery={delivery}
      facts={
        <MonthlyTerms
          order={order}
          offer={offer}
          promotion={promotion}
          hasBonusMileage={Boolean(bonusMileage)}
        />
      }
      onContinue={goOn}
      onChooseAnother={chooseAnotherCar}
    />
  );
}
