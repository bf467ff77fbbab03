import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import type { ScreenProps } from '@/base/ScreenProps';
import { Total } from '@/shared/cards/Total';
import { OptionList } from '@/shared/options/OptionList';
import { OptionsCost } from '@/shared/options/OptionsCost';
import { OptionsPage } from '@/shared/options/OptionsPage';
import { selectFreedomYearPromotion, selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { MonthlyTerms } from './MonthlyTerms';
import { useRentOptions } from './useRentOptions';

/** The car that a monthly subscription would get, and what can be added to it. */
export function RentOptions({ navigation }: ScreenProps<'RentFreedomOptions'>) {
  const { order, answer, offer, loading, options, choice, delivery, goOn } = useRentOptions(navigation);
  const promotion = useAppSelector(selectFreedomYearPromotion);
  const bonusMileage = useAppSelector(selectPromoBonusMileage)?.[order.typeOrder?.toUpperCase() ?? ''];

  const price = offer ? offer.month_price : order.price;
  return (
    <OptionsPage
      answer={answer}
      loading={loading}
      picture={offer?.image && getSizedImageUrl(offer.image)}
      facts={
        <MonthlyTerms
          order={order}
          offer={offer}
          promotion={promotion}
          hasBonusMileage={Boolean(bonusMileage)}
        />
      }
      total={
        <>
          <OptionsCost sum={choice.cost} />
          {typeof price === 'number' && <Total sum={price} per="a_month" />}
        </>
      }
      onContinue={goOn}
      onChooseAnother={() => navigation.navigate('RentModelList')}
    >
      <OptionList
        options={options}
        choice={choice}
        getMost={({ max_count = 1 }) => Math.max(max_count, 1)}
        delivery={delivery}
      />
    </OptionsPage>
  );
}
