import type { ScreenProps } from '@/base/ScreenProps';
import { Total } from '@/shared/cards/Total';
import { selectFreedomYearPromotion, selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { chooseAnotherCar } from '../chooseAnotherCar';
import { MonthlyOptionsPage } from '../MonthlyOptionsPage';
import { MonthlyTerms } from './MonthlyTerms';
import { useRentOptions } from './useRentOptions';

/** The car that a monthly subscription would get, and what can be added to it. */
export function RentOptions({ navigation }: ScreenProps<'RentFreedomOptions'>) {
  const { order, answer, offer, loading, options, choice, delivery, goOn } = useRentOptions(navigation);
  const promotion = useAppSelector(selectFreedomYearPromotion);
  const bonusMileage = useAppSelector(selectPromoBonusMileage)?.[order.typeOrder?.toUpperCase() ?? ''];
  const price = offer ? offer.month_price : order.price;

  return (
    <MonthlyOptionsPage
      answer={answer}
      loading={loading}
      price={price}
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
    >
      {choice.cost > 0 && typeof price === 'number' && (
        <Total label="first_payment" sum={price + choice.cost} />
      )}
    </MonthlyOptionsPage>
  );
}
