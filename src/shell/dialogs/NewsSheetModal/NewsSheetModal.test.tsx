/*
 * Checks the news sheet from the outside: a tap on a tariff that closes the sheet and opens the
 * list of cars, and news that run out while on display. Both tests fill the store, let
 * `renderDialogs` draw the sheet and then look at the store and the screen.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { _navigator } from '@/navigation/NavigationService';
import { newsPopupActions } from '@/store/newsPopup/newsPopupSlice';
import { store } from '@/store/store';

import { renderDialogs } from '../testing/renderDialogs';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a tariff in the news leads to its cars, and only what has been seen is dismissed', async () => {
  // The first item brings the tariff cards. The second lies on a page that the test does not turn
  // to.
  const news = newsPopupActions.setAll([{ id: 'news-1', type: 'vozodered' }, { id: 'news-2' }]);
  const { sent } = await renderDialogs([news], {
    'vehicle/models': [
      { model: 'Pelion', model_id: 'Pelion', min_price: '41500' },
      { model: 'Dorna', model_id: 'Dorna', min_price: 30_000 },
    ],
    'reservationSession/checkCreation': { result: true },
    'client/deletePopup': { status: 'ok' },
  });

  // The price belongs to the Pelion: the Dorna is cheaper at 30 000 but does not count. `\s` also
  // matches the non-breaking spaces of the card.
  fireEvent.click(await screen.findByRole('button', { name: /Vavova \(1\smonth\).*41\s500\s₽/ }));
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('RentModelList'));
  expect(store.getState()).toMatchObject({
    order: { typeOrder: 'freedom_vavova' },
    newsPopup: { hidden: true },
    appState: { openedModal: null },
  });
  const deleted = sent.filter(({ method }) => method === 'client/deletePopup');
  expect(deleted.map(({ params }) => params._popupId)).toEqual(['news-1']);
});

test('news that expire before the eyes of the customer leave', async () => {
  const soon = new Date(Date.now() + 70_000).toISOString();
  await renderDialogs([newsPopupActions.setAll([{ id: 'news-1', title: 'Free today', endDate: soon }])]);
  expect(await screen.findByText('Free today')).toBeTruthy();
  // The news run out after 70 seconds, so 140 are well past the end. With nothing left to show,
  // the dialog itself has to close.
  await act(() => jest.advanceTimersByTimeAsync(140_000));
  expect(store.getState().appState.openedModal).toBeNull();
  expect(screen.queryByText('Free today')).toBeNull();
});
