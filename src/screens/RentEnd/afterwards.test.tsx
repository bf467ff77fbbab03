/*
 * Follows the customer after a finished rent: first to the screen that fits a car booked for
 * afterwards, then through the rating of the service. The answers of the service and the stored
 * profile are set before the screen is rendered. The first test judges by the route that is
 * reached, the second by the requests that were sent.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';

/**
 * Looks at the bottom of the stack, so a screen merely pushed on top of the old one would not
 * pass.
 */
const getRoute = () => NavigationService.getState()?.routes[0];
const params = { vehicleID: 7, sessionID: 'rent' };

// With preBookedSuccess the state of the driving picks the route: CREATED leads to the start,
// STARTED to the running rent, and session_not_found to the rating. A lost connection still leads
// to the start. Without it the rating follows.
test.each([
  ['is booked already', { status_session: 'CREATED' }, true, 'RentStart'],
  ['is being driven by now', { status_session: 'STARTED' }, true, 'RentGoing'],
  ['is the one that has just been given back', { message: 'session_not_found' }, true, 'RatingOfService'],
  ['cannot be asked for', loseConnection, true, 'RentStart'],
  ['is not paid', { message: 'session_not_found' }, false, 'RatingOfService'],
])('after a rent whose next car %s', async (_case, driving, preBookedSuccess, route) => {
  const profile = { preBookedSuccess, preBookedVehicle: { vehicleId: 8 } };
  await renderScreen('FinishedSubscribe', {
    params,
    answers: { 'driving/getDriving': driving },
    actions: [login({ accessToken: 'token' }), setUserProfileOrigin(profile)],
  });
  await userEvent.click(await screen.findByRole('button', { name: 'It was great!' }));
  // The double press checks that a second one does no harm to the way taken.
  await userEvent.dblClick(await screen.findByRole('button', { name: 'Rate the service' }));
  await waitFor(() => expect(getRoute()?.name).toBe(route));
});

test('a rating is sent once, and only when everything is rated', async () => {
  const user = userEvent.setup({ pointerEventsCheck: 0 }); // it presses what is disabled, too
  const { sent } = await renderScreen('RatingOfService', {
    params,
    answers: { 'completion/submitReview': { status: 'ok' } },
    actions: [login({ accessToken: 'token' })],
  });
  const send = await screen.findByRole('button', { name: 'RATE' });
  // The group at index 0 gets its first radio, the next one its second, and so on. Four different
  // values show that no rating ends up under another's name.
  for (const [index, group] of screen.getAllByRole('radiogroup').entries()) {
    // Pressed before each group is rated, that is with none to three of the four filled in; none
    // of these presses may send anything.
    await user.click(send);
    await user.click(within(group).getAllByRole('radio')[index]);
  }
  await user.dblClick(send);
  expect(await screen.findByText('Thank you!')).toBeTruthy();
  const reviews = sent.filter(({ method }) => method === 'completion/submitReview');
  // Comparing the whole list proves two things at once: exactly one review went out, and it holds
  // these values.
  expect(reviews.map((review) => review.params)).toEqual([
    expect.objectContaining({
      session_id: 'rent',
      vehicle_id: 7,
      text: '',
      ratings: { price: 1, service: 2, help_and_support: 3, dealership_service: 4 },
    }),
  ]);
});
