/*
 * Dispatches `takeCarInHand` to a fresh store and reads the profile it leaves behind.
 */
import type { ActiveDriving } from '@/api/driving';
import { startStore } from '@/store/testing/startStore';

import { takeCarInHand } from './takeCarInHand';

test.each([
  ['CREATED', true],
  ['CHECKING', true],
  ['STARTED', false],
])('the way to a car whose rent is %s leads by the page that waits for it: %s', (status, isRentWait) => {
  const store = startStore();
  const rent = { vehicle_id: 7, status_session: [status] } as ActiveDriving;
  // The other driver's rent stands first on purpose: vehicle 7 in the result shows that it was
  // passed over.
  store.dispatch(takeCarInHand([{ ...rent, vehicle_id: 8, isAdditionalDriver: true }, rent]));
  expect(store.getState().profile).toMatchObject({ vehicleID: 7, isRentWait });
});
