import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';

import { tracking } from '@platform/tracking';

jest.mock('expo-tracking-transparency', () => ({
  requestTrackingPermissionsAsync: jest.fn(async () => ({ granted: true })),
}));

test('the question about tracking waits until the application has started', async () => {
  AppState.currentState = 'inactive';
  const answer = tracking.requestPermission();
  await new Promise((resolve) => setTimeout(resolve));
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  const [[, onState]] = jest.mocked(AppState.addEventListener).mock.calls;
  onState('active');
  expect(await answer).toBe('granted');
});
