/*
 * Checks where the way into the game leads for each kind of customer, and which car is the current
 * one afterwards.
 */
import { waitFor } from '@testing-library/react';

import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { hideScreens } from '@/shell/testing/hideScreens';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { getPromotions } from '@/store/profile/getPromotions';
import { setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

// The columns after the name are: signed in, ident of the promotion, SIM of the playing car,
// expected route and expected car. Car 1 is current at the start, so a 2 in the last column
// appears only where sim2 was matched to car 2; sim9 belongs to none of the three cars.
test.each([
  ['a guest', false, 'newYearGameJoined', 'sim2', 'NewYearGameAccept', 1],
  ['a customer who may join', true, 'newYearGameJoin', 'sim2', 'NewYearGameAccept', 1],
  ['a player', true, 'newYearGameJoined', 'sim2', 'RentGoing', 2],
  ['a player whose car is gone', true, 'newYearGameBreak', 'sim9', 'SwitchDrivingList', 1],
  ['a player of whom no car is known', true, 'newYearGameWin', undefined, 'SwitchDrivingList', 1],
  ['whoever else comes', true, 'newYearGameNew', 'sim2', 'SwitchDrivingList', 1],
])('leads %s to the right screen', async (_who, isSignedIn, ident, simId, route, vehicleID) => {
  hideScreens(['NewYearGameHandler']);
  // A guest gets a player's ident too, which shows that the missing sign-in outweighs it.
  const promotions = [{ promo: 'newYearGame', ident }];
  await renderScreen('NewYearGameHandler', {
    actions: [
      ...(isSignedIn ? [login({ accessToken: 'token' })] : []),
      setVehicleID(1),
      getPromotions.fulfilled(promotions, 'request', undefined),
    ],
    answers: {
      'mta/new-year-game/getUser': { userName: 'Anna', sim_id: simId },
      'driving/getActiveDrivings': [1, 2, 3].map((id) => ({ vehicle_id: id, sim_id: `sim${id}` })),
    },
  });
  // The list holds the target alone, so the handler must have been replaced and not merely
  // covered.
  await waitFor(() => expect(getOpenRoutes()).toEqual([route]));
  expect(store.getState().profile.vehicleID).toBe(vehicleID);
});
