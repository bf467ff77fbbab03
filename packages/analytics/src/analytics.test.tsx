/*
 * Checks which reports get as far as appMetrica and how the events are named. Spies watch the
 * calls to appMetrica, while browserPhone.events lists the events whether or not they were let
 * through. That list and the two refs outlive a test, so the second one sets the refs itself and
 * empties the list first.
 */
import { render } from '@testing-library/react';

import { appMetrica } from '@platform/appMetrica';
import { browserPhone } from '@platform/browserPhone';
import { md5 } from '@platform/digests';

import { APP_ANALYTIC_EVENTS } from './APP_ANALYTIC_EVENTS';
import { isProductionUserRef, isReleaseBuildRef } from './trackEvent';
import { VCTAppMetricaHandler } from './VCTAppMetricaHandler';

test('reports only from a release build for the real service, and shows developers the rest', () => {
  const reportEvent = jest.spyOn(appMetrica, 'reportEvent');
  const setUserProfileID = jest.spyOn(appMetrica, 'setUserProfileID');
  const show = (isReleaseBuild: boolean, isProductionUser: boolean, userId: number | null) => (
    <VCTAppMetricaHandler {...{ isReleaseBuild, isProductionUser, userId }} />
  );

  // A release build alone is not enough: the event is only listed, and user 7 is not passed on.
  const { rerender } = render(show(true, false, 7));
  void APP_ANALYTIC_EVENTS.chat_pressed();
  expect(reportEvent).not.toHaveBeenCalled();
  expect(browserPhone.events).toEqual([{ name: 'Chat pressed', values: {} }]);
  expect(setUserProfileID).not.toHaveBeenCalled();

  rerender(show(true, true, 8));
  void APP_ANALYTIC_EVENTS.model_chosen('Dorna', 'freedom');
  // A value that is undefined has to be left out altogether; toStrictEqual tells {} from a key
  // holding undefined, which toEqual does not.
  void APP_ANALYTIC_EVENTS.registration_started(undefined);
  expect(reportEvent.mock.calls).toStrictEqual([
    ['Model chosen', { model: 'Dorna', tariff: 'freedom' }],
    ['Registration started', {}],
  ]);

  rerender(show(true, true, null));
  // User 8 goes out as a digest, and signing out clears the profile with null.
  expect(setUserProfileID.mock.calls).toEqual([[md5('8')], [null]]);
});

test('an event is called like its function, but for five that the analysts know by other names', () => {
  isReleaseBuildRef.current = true;
  isProductionUserRef.current = true;
  browserPhone.events.length = 0;
  const calls = Object.entries(APP_ANALYTIC_EVENTS);
  // Called without values, since only the names are compared.
  for (const [, report] of calls) void report();

  const sent = browserPhone.events.map(({ name }) => name);
  // chat_pressed becomes 'Chat pressed'. For penalties this gives no blank at the end, so the name
  // really sent is among the exceptions.
  const expected = calls.map(([name]) => (name[0].toUpperCase() + name.slice(1)).replaceAll('_', ' '));
  // Names are matched by position, which needs one event for each call, in the order of the calls.
  expect(sent.filter((name, index) => name !== expected[index])).toEqual([
    'Dr_license 1 uploaded',
    'Dr_license 2 uploaded',
    'Penalties ',
    'Subscription end_step 1',
    'Subscription end_step 2',
  ]);
});
