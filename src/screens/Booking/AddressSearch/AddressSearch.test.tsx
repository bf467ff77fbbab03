/*
 * Drives the address screen through its field, its suggestions and its button, with the address
 * service answered by the test. The cases cover when a choice is good enough to go on, when it is
 * lost, and what the next screen receives.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';

const suggestion = (value: string, geo_lat = '55.7', geo_lon = '37.6') => ({
  value,
  data: { geo_lat, geo_lon },
});
const house = suggestion('Lesnaya, 20');

beforeEach(() => hideScreens(['AddressSearch']));

/**
 * Types, picks `found` from the suggestions and returns the field and the button. `more` answers
 * single queries by their exact text; any other query gets `[found]`.
 */
async function pick(
  found: ReturnType<typeof suggestion>,
  typeOrder = 'freedom',
  more: Record<string, unknown> = {},
) {
  await renderScreen('AddressSearch', {
    params: { typeOrder, selectedFrom: '2026-03-10', period: 6, bonusMileage: 50 },
    answers: { 'organization/getInfo': ({ query }: { query: string }) => more[query] ?? [found] },
  });
  const field = await screen.findByRole('textbox');
  fireEvent.change(field, { target: { value: 'Les' } });
  fireEvent.click(await screen.findByRole('button', { name: found.value }));
  return { field, button: screen.getByRole('button', { name: 'Continue' }) };
}
const isDisabled = (button: HTMLElement) => button.getAttribute('aria-disabled') === 'true';

// The end of the text decides: "20" ends in a digit, "20 A" has two characters after its last
// digit, and "Lesnaya" has no digit.
test.each([
  ['Lesnaya, 20', true],
  ['Lesnaya, 20 A', true],
  ['Lesnaya', false],
])('"%s" can be delivered to: %s', async (value, isEnough) => {
  const { button } = await pick(suggestion(value));
  await waitFor(() => expect(isDisabled(button)).toBe(!isEnough));
});

test('typing on takes the choice back', async () => {
  const { field, button } = await pick(house);
  await waitFor(() => expect(isDisabled(button)).toBe(false));
  // The new text still ends in a digit, so it is the dropped choice alone that disables the
  // button.
  fireEvent.change(field, { target: { value: 'Lesnaya, 201' } });
  await waitFor(() => expect(isDisabled(button)).toBe(true));
});

test.each([
  ['freedom', 'RentMapSelect', { period: 6 }],
  ['country', 'RentMapModel', { bonusMileage: 50 }],
])('"%s" goes on to "%s" with the point of the house', async (typeOrder, name, own) => {
  // The keys repeat the spaces that `findPoint` adds: one after the address, two before "кв". Two
  // results for the first key cause the second query, whose 55.78 and 37.59 must win over the 55.7
  // and 37.6 of `house`.
  const { button } = await pick(house, typeOrder, {
    'Lesnaya, 20 ': [suggestion('another'), house],
    'Lesnaya, 20  кв ': [suggestion('Lesnaya, 20', '55.78', '37.59')],
  });
  fireEvent.click(button);
  const params = { ...own, delivery: true, latitude: 55.78, longitude: 37.59, address: 'Lesnaya, 20' };
  await waitFor(() => expect(_navigator.getCurrentRoute()).toMatchObject({ name, params }));
});
