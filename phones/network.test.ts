import { fetch, refresh } from '@react-native-community/netinfo';
import type { NetInfoState } from '@react-native-community/netinfo';

import { network } from '@platform/network';

const unknown = { type: 'unknown', isConnected: false } as unknown as NetInfoState;
const wifi = { type: 'wifi', isConnected: true } as NetInfoState;
const none = { type: 'none', isConnected: false } as NetInfoState;

test.each([
  ['a phone finds its network a moment after a start', wifi, true],
  ['a phone has none', none, false],
  ['a phone has one that is neither mobile nor wireless', unknown, true],
])('%s', async (_case, found, isConnected) => {
  jest.mocked(fetch).mockResolvedValue(unknown);
  jest.mocked(refresh).mockResolvedValueOnce(unknown).mockResolvedValue(found);
  expect(await network.isConnected()).toBe(isConnected);
});
