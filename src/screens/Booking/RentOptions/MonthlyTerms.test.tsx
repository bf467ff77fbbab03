/*
 * Renders the monthly terms for a series of promotions and offers and compares the whole text of
 * the result. The facts have no separators in `textContent`, so the expected lines are simply
 * joined. Their order matters too, since a bonus of days swaps duration and mileage.
 */
import { render } from '@testing-library/react';

import type { OptionScreen } from '@/api/orders';
import type { YearPromotion } from '@/api/promotions';
import { orderInitialState } from '@/store/order/orderSlice';

import { MonthlyTerms } from './MonthlyTerms';

const days = { name: 'DAYS', count: 30 } as const;
/**
 * The entry for LIGHT outweighs the general count: with the LIGHT plan below, the bonus reads 5
 * 000 and not 1 000.
 */
const mileage = { name: 'MILEAGE', count: 1000, types: [{ type: 'LIGHT', count: 5000 }] } as const;
/**
 * Kilometres come before days here, and the line for both benefits keeps this order.
 */
const promotion = { type: 'YearTogetherPromo', benefits: [mileage, days] } as unknown as YearPromotion;
const offer = { duration: 6, available_mileage: 1500 } as OptionScreen;

// No texts are loaded here: each is shown by its key.
test.each([
  ['no promotion', {}, null, offer, ['6 months', '1 500 km_per_month_short']],
  [
    'kilometres as the benefit',
    { selectedBenefit: mileage },
    promotion,
    offer,
    ['6 months', '1 500 km_per_month_short + bonus 5 000 km_short'],
  ],
  [
    'days as the benefit',
    { selectedBenefit: days },
    promotion,
    offer,
    ['1 500 km_per_month_short', '6 months + bonus 30 days'],
  ],
  [
    'both benefits',
    {},
    { ...promotion, both: true },
    offer,
    ['6 months', '1 500 km_per_month_short', 'bonus: 5 000 km_shortand30 days'],
  ],
  [
    'no limit',
    {},
    null,
    { ...offer, duration: 12, available_mileage: 0 },
    ['freedom_subtitle_1_year', 'unlimited_mileage'],
  ],
] as const)('the terms with %s', (_case, more, yearPromotion, given, lines) => {
  const order = {
    ...orderInitialState,
    typeOrder: 'freedom',
    selectedFrom: '2026-03-10',
    plan: { priceType: 'LIGHT' },
  };
  const { container } = render(
    <MonthlyTerms
      order={{ ...order, ...more } as typeof orderInitialState}
      offer={given as OptionScreen}
      promotion={yearPromotion as YearPromotion | null}
      hasBonusMileage={false}
    />,
  );
  // The component joins numbers and units with no-break spaces, which would not equal the plain
  // ones typed above.
  const text = container.textContent?.replaceAll('\u00a0', ' ');
  expect(text).toBe(`beginning 10.03.2026${lines.join('')}`);
});
