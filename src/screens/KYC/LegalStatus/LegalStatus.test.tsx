/*
 * Chooses the company, goes back and checks which types were sent to the service. The profile that
 * the service returns decides whether a 'person' follows the first 'org'.
 */
import { act, waitFor } from '@testing-library/react';

import { NavigationService } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';
import { sleep } from '@packages/ui-kit/sleep';

beforeEach(() => hideScreens(['LegalStatus']));

test.each<[string, object, string[]]>([
  ['has only looked at a company’s registration remains a person', {}, ['org', 'person']],
  ['has registered one, without an answer, remains a company', { type: 'org', org: { status: 2 } }, ['org']],
])('who comes back and %s', async (_case, changes, types) => {
  const profile = { status: 1, last_id: 1 };
  const { sent } = await renderScreen('LegalStatus', {
    answers: { 'client/profile': { ...profile, ...changes }, 'client/setType': { status: 'ok' } },
    actions: [login({ accessToken: 'token' }), setUserProfileOrigin(profile)],
  });
  await press(/Legal entity/i);
  // Going back needs a second page, so the test waits until the choice has opened it.
  await waitFor(() => expect(NavigationService.getState()?.routes).toHaveLength(2));
  act(() => NavigationService.goBack());
  // One case expects nothing more to be sent, which gives no event to wait for, so a fixed half
  // second passes instead.
  await act(() => sleep(500));
  expect(sent.flatMap(({ method, params }) => (method === 'client/setType' ? params?.type : []))).toEqual(
    types,
  );
});
