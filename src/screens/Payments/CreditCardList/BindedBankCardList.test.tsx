/*
 * Renders the card list with prepared answers of the service and checks what the customer gets to
 * see. Covered are a removal that succeeds, fails or loses its answer, the same card bound twice,
 * and the ways in which the service says that there is no card.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';

const card = { Pan: '220070******4417', bindingId: 'a' };

beforeEach(() => hideScreens(['CreditCardList']));
afterEach(() => jest.restoreAllMocks());

// After the name, each case gives the answer to the removal, the cards that the service lists
// afterwards, and the message expected on the screen.
test.each([
  ['is gone although the answer was lost', loseConnection, [], undefined],
  ['stays when nothing has arrived', loseConnection, [card], 'Something went wrong.'],
  [
    'stays while there are debts',
    refusal(409, '{"debt":true}'),
    [card],
    'The selected card could not be removed. There are outstanding debts.',
  ],
])('a card that is removed %s', async (_case, answer, left, reason) => {
  // The first request for the cards takes `[card]` off; from then on one list remains and is
  // repeated, however often the screen asks again.
  const lists = [[card], left];
  await renderScreen('CreditCardList', {
    answers: {
      'client/getCreditCard': () => ({ ucsinfo: lists.length > 1 ? lists.shift() : lists[0] }),
      'payment/removeUserCard': answer,
    },
  });
  const row = await screen.findByRole('button', { name: /4417/ });
  // The button is held until the row counts as pressed. Released earlier, it would be a short
  // press, which selects nothing.
  fireEvent.mouseDown(row, { buttons: 1 });
  await waitFor(() => expect(row.getAttribute('aria-pressed')).toBe('true'));
  fireEvent.mouseUp(row);
  await press('Delete');
  // The button in the list and the one in the dialog have the same name. The dialog is rendered
  // after the page, so its button is the last.
  fireEvent.click((await screen.findAllByRole('button', { name: 'Delete' })).at(-1)!);
  // Both facts are compared at once and tried again until they fit together, as the row and the
  // message may change at different moments.
  await waitFor(() => {
    const isThere = Boolean(screen.queryByText(/4417/));
    const told = screen.queryByText(/went wrong|debt/)?.textContent;
    expect([isThere, told]).toEqual([left.length > 0, reason]);
  });
});

// Both entries have the same `Pan`, so only `bindingId` can tell them apart.
test('of a card that was added twice, only the chosen entry is marked', async () => {
  await renderScreen('CreditCardList', {
    answers: { 'client/getCreditCard': { ucsinfo: [card, { ...card, bindingId: 'b' }] } },
  });
  const [first, second] = await screen.findAllByRole('button', { name: /4417/ });
  fireEvent.mouseDown(first, { buttons: 1 });
  await waitFor(() => expect(first.getAttribute('aria-pressed')).toBe('true'));
  expect(second.getAttribute('aria-pressed')).not.toBe('true');
});

// An empty record, an empty text and a missing field all have to end as an empty list, not as an
// error that hides the button.
test.each([[{}], [''], [undefined]])(
  'who has no card, which the service writes as %j, can add one',
  async (ucsinfo) => {
    await renderScreen('CreditCardList', { answers: { 'client/getCreditCard': { ucsinfo, status: 'ok' } } });
    expect(await screen.findByRole('button', { name: 'Add' })).toBeTruthy();
  },
);
