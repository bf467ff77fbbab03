/*
 * Fills the shared options page for rents that are paid by the month: the car's picture, the
 * totals and the list of options.
 */
import type { ComponentProps } from 'react';

import type { OptionScreen } from '@/api/orders';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { Total } from '@/shared/cards/Total';
import { OptionList } from '@/shared/options/OptionList';
import { OptionsCost } from '@/shared/options/OptionsCost';
import { OptionsPage } from '@/shared/options/OptionsPage';

/**
 * The props of the page and of the list together, less those that are worked out here.
 */
type MonthlyOptionsPageProps = Omit<
  ComponentProps<typeof OptionsPage>,
  'answer' | 'picture' | 'total' | 'children'
> &
  Omit<ComponentProps<typeof OptionList>, 'getMost'> & {
    answer?: OptionScreen | 'taken';
    /** Roubles a month. */
    price?: number | null;
  };

/** The car that a subscription would get, and what can be added to it. */
export function MonthlyOptionsPage({
  answer,
  price,
  options,
  choice,
  delivery,
  ...page
}: MonthlyOptionsPageProps) {
  // 'taken' is a bare string without an image, so it is set aside for the picture, yet the page
  // below still receives it as the answer.
  const offer = answer === 'taken' ? undefined : answer;
  // A price of 30000 with options for 4700 gives a first payment of 34700. Without options that
  // line would only repeat the monthly price, so it is left out, and without a price neither total
  // is shown. An option with no `max_count`, or one below 1, can still be added once.
  return (
    <OptionsPage
      {...page}
      answer={answer}
      picture={offer?.image && getSizedImageUrl(offer.image)}
      total={
        <>
          <OptionsCost sum={choice.cost} />
          {typeof price === 'number' && <Total sum={price} per="a_month" />}
          {choice.cost > 0 && typeof price === 'number' && (
            <Total label="first_payment" sum={price + choice.cost} />
          )}
        </>
      }
    >
      <OptionList
        options={options}
        choice={choice}
        delivery={delivery}
        getMost={({ max_count = 1 }) => Math.max(max_count, 1)}
      />
    </OptionsPage>
  );
}
