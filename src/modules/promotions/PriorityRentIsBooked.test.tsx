/*
 * Checks the drive screen of a customer who has a next car set aside: where paying leads, how the
 * booking is given back, and when there is no way to pay. `open` fills the store and supplies the
 * answers of the service, then the tests press buttons by their text. Results are read from the
 * open routes, the order in the store, the requests sent and the texts on the screen.
 */
import { act, screen, waitFor } from '@testing-library/react';

import type { PreBookedVehicle } from '@/api/client';
import { loseConnection } from '@/api/testing/loseConnection';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { clientBannersActions } from '@/store/clientBanners/clientBannersSlice';
import { setSelectedBenefit } from '@/store/order/orderSlice';
import { setUserProfileOrigin, setVehicleID } from '@/store/profile/profileSlice';
import { setFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import { store } from '@/store/store';

const days = { name: 'DAYS', count: 30 } as const;
const mileage = { name: 'MILEAGE', count: 3000 } as const;
/**
 * The start is 22:13:20 UTC on 13 January, which is already 01:13:20 on 14 January at a dealership
 * three hours ahead. A mix-up of the zones therefore shows as a wrong day.
 */
const preBookedVehicle: PreBookedVehicle = {
  _id: 'next',
  vehicleId: 8,
  model: 'Dorna',
  license: 'У070ЕУ799',
  preBooked: {
    engine: 'start',
    color: 'WHITE',
    price_type: 'FULL',
    transport_park: 'center',
    date_start: Date.UTC(2027, 0, 13, 22, 13, 20) / 1000,
    dealerTimezone: 3,
  },
};
/**
 * Car 7 is being driven while car 8 is the next one, so the two can be told apart by number and by
 * model.
 */
const driving = { _id: 'rent', type_order: 'freedom', vehicle: { last_id: 7, model: 'Harlow' } };

/**
 * What a test passes is spread after the defaults and wins over them. Its actions follow the two
 * that set the car and the profile.
 */
function open(answers = {}, profile = {}, actions: Parameters<typeof store.dispatch>[0][] = []) {
  const origin = { status: 4, last_id: 1, preBookedVehicle, ...profile };
  return renderScreen('RentGoing', {
    actions: [setVehicleID(7), setUserProfileOrigin(origin), ...actions],
    answers: { 'driving/getDriving': driving, 'payment/checkCurrentDebt': {}, ...answers },
  });
}

beforeEach(() => hideScreens(['RentGoing']));

// The choice is offered only in the first row: two bonuses, not both granted, none chosen yet.
// Each later row changes one of these conditions and goes straight to the options.
test.each([
  ['the choice of a bonus', { benefits: [days, mileage] }, null, 'YearPromotionBenefitSelection'],
  ['the options once it is chosen', { benefits: [days, mileage] }, days, 'RentFreedomOptions'],
  ['the options with all bonuses', { benefits: [days, mileage], both: true }, null, 'RentFreedomOptions'],
  ['the options with a single bonus', { benefits: [days] }, null, 'RentFreedomOptions'],
])('paying for the next car leads to %s', async (_case, banner, benefit, route) => {
  const promotion = { type: 'YearTogetherPromo', benefits: [days, mileage] } as const;
  // The same promotion is in the store and in the service's answer, so a reload doesn't change the
  // case.
  await open({ 'client/promotion': promotion }, {}, [
    clientBannersActions.setAnswer([{ bannerType: 'loyalty', ...banner }]),
    setSelectedBenefit(benefit),
    setFreedomYearPromotion({ ...promotion, benefits: [days, mileage] }),
  ]);
  await press('Pay');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', route]));
  // The dates carry the dealership's clock written as if it were UTC: 22:13:20 plus 3 hours gives
  // 01:13:20 on the 14th. The end equals the start at this point.
  expect(store.getState().order).toMatchObject({
    priorityRentVehicleID: 8,
    model: { model_id: 'Dorna' },
    selectedFrom: '2027-01-14T01:13:20.000Z',
    selectedTill: '2027-01-14T01:13:20.000Z',
    typeOrder: 'freedom',
  });
});

test('the only bonus goes with the payment, also after a restart', async () => {
  const promotion = { type: 'YearTogetherPromo', benefits: [days] } as const;
  // Neither a banner nor a chosen bonus is put in the store here. The bonus has to be found in the
  // promotion alone.
  await open({ 'client/promotion': promotion }, {}, [
    setFreedomYearPromotion({ ...promotion, benefits: [days] }),
  ]);
  await press('Pay');
  await waitFor(() => expect(getOpenRoutes()).toEqual(['RentGoing', 'RentFreedomOptions']));
  expect(store.getState().order.selectedBenefit).toEqual(days);
});

test('a car that was ordered ahead is not the next one while it is driven', async () => {
  await open(
    { 'driving/getDriving': { ...driving, vehicle: { last_id: 8, model: 'Dorna' } } },
    { preBookedSuccess: true },
    [setVehicleID(8)],
  );
  // Wait for the car first: on a screen that is still loading, the check for a missing text would
  // pass for nothing.
  expect(await screen.findByText('Dorna')).toBeTruthy();
  expect(screen.queryByText('Your new subscription is ready')).toBeNull();
});

test('a car that could not be given back stays, and can be given back later', async () => {
  // The answer is read anew at each request, so that changing this variable turns the failure into
  // a success without opening the screen again.
  let answer: unknown = { result: 'error' };
  const { sent } = await open({ 'vehicle/delPrebooked': () => answer });
  // The first press only opens the question, the second one sends the request.
  const cancel = async () => {
    await press('Cancel the booking');
    await press('Cancel subscription');
  };
  await cancel();
  expect(await screen.findByText(/We could not cancel the booking/)).toBeTruthy();
  await press('Close');
  expect(screen.getByText('Your next car is booked')).toBeTruthy();

  answer = { status: 'ok' };
  await cancel();
  await waitFor(() => expect(screen.queryByText('Your next car is booked')).toBeNull());
  expect(await screen.findByText('Harlow')).toBeTruthy();
  // One request for the failed try and one for the good one: closing the failure window sends
  // nothing.
  expect(sent.filter(({ method }) => method === 'vehicle/delPrebooked')).toHaveLength(2);
});

test('a car is given back although the answer was lost', async () => {
  // Holds the `resolve` of the latest profile request, so the test decides when the profile
  // arrives.
  let tellProfile: ((profile: object) => void) | undefined;
  await open({
    'vehicle/delPrebooked': loseConnection,
    'client/profile': () => new Promise((resolve) => (tellProfile = resolve)),
  });
  await press('Cancel the booking');
  tellProfile = undefined; // the drive screen may have asked before
  await press('Cancel subscription');
  // After the lost answer the profile is asked for again, since only it can tell whether the
  // booking is gone.
  await waitFor(() => expect(tellProfile).toBeDefined());
  // An early failure message would need a moment to appear. Without this pause the next check
  // could pass too soon.
  await act(() => new Promise((go) => setTimeout(go, 50)));
  expect(screen.queryByText(/We could not cancel the booking/)).toBeNull();
  // This profile has no next car, which proves that the cancellation did go through.
  await act(async () => tellProfile?.({ status: 4, last_id: 1 }));
  await waitFor(() => expect(screen.queryByText('Your next car is booked')).toBeNull());
});

test.each([
  ['that is paid', { preBookedSuccess: true }, 'The subscription starts on 14.01.2027'],
  [
    'that is paid at a dealership of unknown time zone',
    {
      preBookedSuccess: true,
      preBookedVehicle: {
        ...preBookedVehicle,
        preBooked: { ...preBookedVehicle.preBooked, dealerTimezone: undefined },
      },
    },
    'The subscription starts on 14.01.2027',
  ],
  ['of which nothing else is known', { preBookedVehicle: { _id: 'next', model: 'Dorna' } }, 'Dorna'],
])('nobody can pay for a car %s', async (_case, profile, text) => {
  await open({}, profile);
  expect(await screen.findByText(text)).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Pay' })).toBeNull();
});
