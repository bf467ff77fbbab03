import type { Push } from '@platform/push.types';

type Message = { messageId: string };

// What outlives a restart: the phone's storage, and the notification that the package takes for that of the start.
const mockStorage = new Map<string, string>();
let mockInitial: Message;
let mockReport: (message: Message) => void;

jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockStorage.get(key) ?? null,
  setItem: async (key: string, value: string) => void mockStorage.set(key, value),
}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging() {},
  getInitialNotification: async () => mockInitial,
  onNotificationOpenedApp: (_messaging: unknown, listener: typeof mockReport) => void (mockReport = listener),
}));

const followed: unknown[] = [];

async function start(reported?: Message) {
  let push!: Push;
  jest.isolateModules(() => ({ push } = require('@platform/push')));
  push.onOpened((message) => followed.push(message));
  if (reported) mockReport(reported);
  followed.push(...[(await push.getInitial()) ?? []].flat());
}

test('a pressed notification is followed once, however often the application starts again', async () => {
  const [fine, news] = [{ messageId: '1' }, { messageId: '2' }];
  mockInitial = fine;
  await start(fine); // an iPhone reports it in both ways
  await start();
  expect(followed).toEqual([fine]);
  mockReport(news);
  await new Promise((resolve) => setTimeout(resolve)); // writing it down takes a moment
  await start();
  mockInitial = news;
  await start();
  expect(followed).toEqual([fine, news]);
});
