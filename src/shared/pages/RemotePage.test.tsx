/*
 * Drives RemotePage through a fake phone: the frame it renders is found by its title, handed a
 * made-up document and told that it has loaded. What the customer then sees is read back as a
 * message key, or as no message. Time is faked as well, so waits of up to a minute pass at once.
 * Rendering happens before each test, so each begins with a frame that has loaded nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { browserPhone } from '@platform/browserPhone';

import { RemotePage } from './RemotePage';

/**
 * Given up front, so that the provider needn't wait for a measurement before it renders its
 * children.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 667 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

/**
 * Finds the frame only while it is titled "page". Once a page with a title of its own has loaded,
 * this gives null.
 */
const getFrame = () => screen.queryByTitle('page');
/**
 * The text is a bare locale key here. Undefined means that neither message is on the screen.
 */
const getWord = () => screen.queryByText(/^(something_went_wrong|no_internet)$/)?.textContent;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** The frame has a page of the server, or the browser's own about a failure. */
async function bring(status?: number, title?: string) {
  // There must be a frame at this moment. On null, the next definition of a property would throw.
  const frame = getFrame()!;
  const answer = { performance: { getEntriesByType: () => [{ responseStatus: status }] } };
  const page = { URL: 'http://localhost/terms', title, defaultView: answer };
  // Without a status there is no document to read at all. `configurable` lets a test bring a
  // second page into the same frame, since redefining a fixed property throws.
  Object.defineProperty(frame, 'contentDocument', { configurable: true, value: status ? page : null });
  await act(async () => fireEvent.load(frame));
}

beforeEach(() => {
  jest.useFakeTimers();
  render(<RemotePage address="http://localhost/terms" />, { wrapper: Phone });
});
// The online state is shared by the tests, and one of them switches it off.
afterEach(() => {
  jest.useRealTimers();
  browserPhone.change({ isOnline: true });
});

// The 502 counts as a failure because no page has been shown yet. After a shown page, RemotePage
// ignores a status.
test.each([
  ['never comes', () => pass(30_000)],
  ['breaks off', () => bring()],
  ['is an error of the server', () => bring(502)],
])('a page that %s can be asked for again', async (_case, fail) => {
  await fail();
  expect(getWord()).toBe('something_went_wrong');

  fireEvent.click(screen.getByRole('button'));
  await bring(200);
  // Twice the wait of the first case, so a timer left over from the failed attempt would show
  // itself here.
  await pass(60_000);
  expect(getFrame()).toBeTruthy();
  expect(getWord()).toBeUndefined();
});

test('a page that the network has cut off comes by itself when the network is back', async () => {
  await bring(200);
  browserPhone.change({ isOnline: false });
  // A loss without a status gets past the early return in RemotePage, although a page was already
  // shown.
  await bring();
  expect(getWord()).toBe('no_internet');

  browserPhone.change({ isOnline: true });
  await pass(1000);
  expect(getFrame()).toBeTruthy();
});

test('a screen reader calls the frame like its page', async () => {
  await bring(200, 'Terms of use');
  expect(screen.getByTitle('Terms of use')).toBeTruthy();
});

test('a later page of a bank may have any status', async () => {
  await bring(200);
  await bring(403);
  expect(getWord()).toBeUndefined();
});
