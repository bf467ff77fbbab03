import { act, screen, waitFor } from '@testing-library/react';

import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

const driving = { _id: 'rent', type_order: 'vozodered', status_session: 'STARTED' };
const open = (status: unknown, promo?: object) =>
  renderScreen('LoyaltyExtendSubscribe', {
    params: { promo, vehicleId: 7, sessionId: 'rent' },
    answers: { 'driving/getDriving': driving, 'client/getRescoringStatus': status },
    actions: [login({ accessToken: 'token' }), setVehicleID(5)],
  });

beforeEach(() => hideScreens(['LoyaltyExtendSubscribe']));

test('the car of the offer is extended, not the one in hand', async () => {
  await open({ buttonActive: true });
  await press('Great, let’s extend!');
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('ExtendSubscribe'));
  expect(store.getState().profile.vehicleID).toBe(7);
});

test('documents that have to be checked are asked for first, and only once', async () => {
  let status: object = { buttonActive: true, scoringRequired: true, scoringStatus: 'needScoring' };
  await open(() => status);
  expect(await screen.findByText(/^We need to check your documents/)).toBeTruthy();
  await press('Great, let’s extend!');
  await press('Upload documents');
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'KYCPassport',
      params: { title: 'documents_uploading' },
    }),
  );

  status = { buttonActive: false, scoringRequired: true, scoringStatus: 'scoringInProgress' };
  act(() => NavigationService.goBack());
  expect(await screen.findByText(/^We are checking your documents/)).toBeTruthy();
  expect(screen.queryByText('Great, let’s extend!')).toBeNull();
});

test('while they are checked there is nothing to press', async () => {
  await open({ buttonActive: false, scoringRequired: true, scoringStatus: 'scoringInProgress' });
  expect(await screen.findByText(/^We are checking your documents/)).toBeTruthy();
  expect(screen.queryByText('Great, let’s extend!')).toBeNull();
});

test.each([
  [
    {
      benefits: [
        { name: 'MILEAGE', count: 5000 },
        { name: 'DAYS', count: 7 },
      ],
      both: true,
    },
    /5 000 km additional mileage and 7 days/,
  ],
  [{ benefits: [{ name: 'DAYS', count: 7 }] }, /bonus of 7 days subscription/],
])('the offer %j is put into words', async (promo, words) => {
  await open({ buttonActive: true }, promo);
  expect(await screen.findByText(words)).toBeTruthy();
});
