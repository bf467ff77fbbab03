/*
 * Checks the text that `Price` and `printPlate` produce, with non-breaking spaces made visible as
 * underscores.
 */
import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';

import { LocalisationContext } from '@packages/localisation/LocalisationContext';

import { Price } from './Price';
import { printPlate } from './printPlate';

const texts: Record<string, string> = { from: 'from', a_month: 'month' };

// "_" is a place where the line must not break.
test.each<[ComponentProps<typeof Price>, string]>([
  [{ sum: 32900 }, '32_900_₽'],
  [{ sum: '1250000', isFrom: true, per: 'a_month' }, 'from_1_250_000_₽ /_month'],
  [{ sum: 3 * 4380.1 }, '13_140.3_₽'],
  [{ sum: 0, perText: '5 days' }, '0_₽ /_5 days'],
])('a price keeps its parts together: %j', (props, shown) => {
  const { container } = render(
    <LocalisationContext value={{ getLocale: (key: string) => texts[key], lang: 'en' }}>
      <Price {...props} />
    </LocalisationContext>,
  );
  // The plain blank before the slash is the one place where `Price` itself lets a line break. The
  // one in "5 days" belongs to the caller's text, which is shown unchanged.
  expect(container.textContent?.replaceAll('\u00A0', '_')).toBe(shown);
});

// Small letters come out as capitals, and a missing plate gives an empty text rather than
// "undefined".
test.each([
  ['н333вх799', 'Н_333_ВХ_799'],
  ['Т037ТК77', 'Т_037_ТК_77'],
  ['', ''],
  [undefined, ''],
])('so does a plate within a sentence: %s', (license, shown) => {
  expect(printPlate(license).replaceAll('\u00A0', '_')).toBe(shown);
});
