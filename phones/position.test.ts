import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';

import { alert } from '@platform/alert';
import { position } from '@platform/position';

jest.mock('expo-location');

test.each([
  ['a newcomer is asked at once', { status: 'undetermined', canAskAgain: true }, ['question']],
  [
    'who has refused once reads the reason first',
    { status: 'denied', canAskAgain: true },
    ['reason', 'question'],
  ],
  ['who shares an approximate position is left alone', { status: 'granted', granted: true }, []],
])('%s', async (_case, permission, expected) => {
  const seen: string[] = [];
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(permission as never);
  jest.mocked(requestForegroundPermissionsAsync).mockImplementation(async () => {
    seen.push('question');
    return { granted: true } as never;
  });
  jest.spyOn(alert, 'show').mockImplementation(({ title, buttons }) => {
    seen.push(title);
    buttons?.[0].onPress?.();
  });

  expect(await position.requestPermission({ title: 'reason', message: '' })).toBe(true);
  expect(seen).toEqual(expected);
});
