/*
 * Presses the finish button under different answers about the car's location and looks at where
 * the customer ends up. Only a distance within the limit leads to the bill; otherwise the rent
 * screen stays and a dialog explains why. The same endpoint serves the page's first load and the
 * check on the press.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { refusal } from '@/api/testing/refusal';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setEarlySubscriptionFinishInProgress, setVehicleID } from '@/store/profile/profileSlice';

const actions = [login({ accessToken: 'token' }), setVehicleID(7)];
/**
 * Leading on to the bill resets the navigation, so the first route is enough to tell the two
 * screens apart.
 */
const getRoute = () => NavigationService.getState()?.routes[0].name;
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

const finish = async (answer: unknown) => {
  await renderScreen('RentFinishLogicCountry', { answers: { 'completion/getLocation': answer }, actions });
  await press('Finish');
};

// Together with the 300.5 below this pins the limit: exactly 300 still passes.
test('a car at its place leads to the bill', async () => {
  await finish({ distance: 300 });
  await waitFor(() => expect(getRoute()).toBe('BillLogicCountry'));
});

test.each([
  ['too far away', { distance: 300.5 }, 'Park in the permitted area'],
  ['silent', {}, 'We can’t see where the car is'],
  ['not to be asked about', refusal(500, 'Broken'), 'We can’t see where the car is'],
])('a car that is %s keeps the rent going', async (_case, answer, sentence) => {
  await finish(answer);
  expect(await screen.findByText(sentence)).toBeTruthy();
  expect(getRoute()).toBe('RentFinishLogicCountry');
});

// The first request, made by the page, fails, and the later ones succeed. The press then finds the
// car 400 away and has the place loaded again.
test('a place that was unknown at first is named with the refusal', async () => {
  const location = { distance: 400, dealership: { rus_name: 'Velmora Centre', address: 'Main Street' } };
  let count = 0;
  await finish(() => (count++ ? location : refusal(500, 'Broken')));
  // The address may stand both on the page and in the dialog, hence the search for several.
  expect((await screen.findAllByText('Main Street')).length).toBeGreaterThan(0);
});

test('an early end has to be confirmed', async () => {
  await renderScreen('RentFinishLogicFreedom', {
    answers: { 'completion/getLocation': { distance: 0 } },
    actions: [...actions, setEarlySubscriptionFinishInProgress()],
  });
  // With an early end in progress this press only opens the question; the location is checked
  // after the yes.
  await press('Finish');
  await press('Cancel');
  expect(getRoute()).toBe('RentFinishLogicFreedom');
  // The name given as a string has to match as a whole, so this does not hit the button that says
  // 'Yes, finish'.
  await press('Finish');
  await press('Yes, finish');
  await waitFor(() => expect(getRoute()).toBe('BillLogicFreedom'));
});
