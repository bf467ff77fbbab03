/*
 * Tests the code step of sign-in against a service whose answers each test sets by method name.
 * openCode renders the screen with answers that lead to a successful sign-in, and a test replaces
 * just those it is about. The outcome is read from what the customer sees, from the requests in
 * `sent` and from the shared store, where a token means that sign-in went through.
 */
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { getOpenRoutes } from '@/shell/testing/getOpenRoutes';
import { renderScreen } from '@/shell/testing/renderScreen';
import { store } from '@/store/store';
import { sleep } from '@packages/ui-kit/sleep';

const TOKENS = { accessToken: 'token', refreshToken: 'refresh', expiresAt: '2100-01-01T00:00:00Z' };
const REGISTERED = { 'client/profile': { status: 4, ucsinfo: [{}] } };

/**
 * `answers` is spread last, so a test's own answer replaces the default of the same name. An
 * answer may be a plain value or a function that makes one, which lets it differ from try to try.
 */
const openCode = (answers: Record<string, unknown>, onNext?: () => unknown) =>
  renderScreen('Code', {
    params: { phone: '79991234567', onNext },
    answers: { auth: { codeTtl: 60 }, 'auth/otp': TOKENS, ...REGISTERED, ...answers },
  });

// One test below turns on fake timers; without this reset the later ones would wait on a clock
// that stands still.
afterEach(() => jest.useRealTimers());

const typeCode = async (code: string) => userEvent.type(await screen.findByRole('textbox'), code);

test('a complete code signs in, and the customer goes on with what they came for', async () => {
  // onNext itself returns a function, and the test expects both to be called once.
  const furtherStep = jest.fn();
  const onNext = jest.fn(() => furtherStep);
  const { sent } = await openCode({}, onNext);

  await typeCode('123');
  // Three digits send nothing. The fourth is added to them and completes 1234, which goes off
  // without a button.
  expect(sent.some(({ method }) => method === 'auth/otp')).toBe(false);
  await typeCode('4');

  await waitFor(() => expect(furtherStep).toHaveBeenCalledTimes(1));
  expect(onNext).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.token).toBe('token');
  expect(getOpenRoutes()).toEqual(['HomeDrawer']);
  // The route param has no plus sign; the request has one.
  expect(sent).toContainEqual({ method: 'auth/otp', params: { phone: '+79991234567', code: '1234' } });
});

test.each([
  [
    'a wrong or old code',
    () => Response.json({ message: 'no' }, { status: 400 }),
    'Data is incorrect or out of date',
  ],
  [
    'a fault of the service',
    () => Response.json({ message: 'no' }, { status: 500 }),
    'Something went wrong.',
  ],
  ['a lost connection', loseConnection, 'Please check your internet connection.'],
  [
    'the sign-in page of a Wi-Fi network',
    () => new Response('<html>Welcome to our hotel</html>'),
    'Please check your internet connection.',
  ],
])('%s is named, and the next try succeeds', async (_case, fail, message) => {
  let tries = 0;
  // `tries++` gives 0 at the first request, so that one fails; at the second it gives 1, and the
  // tokens come.
  await openCode({ 'auth/otp': () => (tries++ ? TOKENS : fail()) });
  await typeCode('1234');
  expect(await screen.findByText(message)).toBeTruthy();

  await userEvent.clear(screen.getByRole('textbox'));
  // Emptying the field is enough to take the message away, before another code is typed.
  expect(screen.queryByText(message)).toBeNull();
  await typeCode('1234');
  await waitFor(() => expect(store.getState().auth.token).toBe('token'));
});

test.each([
  ['at once', async () => userEvent.keyboard('1234')],
  ['after a press on the field', () => typeCode('1234')],
  [
    'after a press between the old digits',
    () =>
      userEvent.type(screen.getByRole('textbox'), '1234', {
        initialSelectionStart: 2,
        initialSelectionEnd: 2,
      }),
  ],
])('after a wrong code the next one is typed %s', async (_case, typeOn) => {
  const refusal = 'Data is incorrect or out of date';
  // Answers by the code and not by the count of tries, so leftover digits of 4321 mixed into the
  // new code would be refused again.
  await openCode({
    'auth/otp': ({ code }: { code: string }) =>
      code === '1234' ? TOKENS : Response.json({ message: 'no' }, { status: 400 }),
  });
  await typeCode('4321');
  await screen.findByText(refusal);
  // The field gets the focus back by itself, which the "at once" case relies on: it types without
  // a press. The refusal must outlast that focus.
  await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('textbox')));
  expect(screen.getByText(refusal)).toBeTruthy();

  await typeOn();
  await waitFor(() => expect(store.getState().auth.token).toBe('token'));
});

test('a second press on the button that led here leaves the keyboard open', async () => {
  jest.useFakeTimers();
  // This promise never settles, so the call stays pending throughout the test.
  await openCode({ auth: () => new Promise(() => undefined) });
  const field = screen.getByRole('textbox');
  // The press on the heading stands for the second press and takes the focus away. With `delay:
  // null` user-event does not wait on timers, which are fake here.
  await userEvent.setup({ delay: null }).click(screen.getByRole('heading'));
  expect(document.activeElement).not.toBe(field);
  // The page focuses again after 350 ms; 500 goes past that.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(document.activeElement).toBe(field);
});

test('a code that never arrived at the service is sent again by one press', async () => {
  let tries = 0;
  await openCode({ 'auth/otp': () => (tries++ ? TOKENS : loseConnection()) });
  await typeCode('1234');
  await userEvent.click(await screen.findByText('Try again'));
  await waitFor(() => expect(store.getState().auth.token).toBe('token'));
});

test('whoever leaves while the code is checked stays signed out', async () => {
  const answer = Promise.withResolvers();
  await openCode({ 'auth/otp': () => answer.promise });
  await typeCode('1234');
  // The field is read-only while a code is checked, so this makes sure that the check has begun
  // before the customer leaves.
  await waitFor(() => expect(screen.getByRole('textbox')).toHaveProperty('readOnly', true));

  await userEvent.click(screen.getByRole('button', { name: 'Main' }));
  await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
  answer.resolve(TOKENS);
  // Something that must not happen can't be waited for, so the late answer gets a moment to take
  // effect first.
  await sleep(50);
  expect(store.getState().auth.isAuthorized).toBe(false);
});

test('another call can be asked for once the time is over, one for each press', async () => {
  const { sent } = await openCode({ auth: { codeTtl: 1 } });
  const calls = () => sent.filter(({ method }) => method === 'auth').length;
  expect(await screen.findByText('Repeat the call in 0:01')).toBeTruthy();

  // Opening the page makes the first call. The countdown lasts a second, hence a timeout above the
  // default of one second. The double press adds one call and not two, which makes 2.
  await userEvent.dblClick(await screen.findByText('Repeat call', {}, { timeout: 2000 }));
  expect(await screen.findByText('Repeat the call in 0:01')).toBeTruthy();
  expect(calls()).toBe(2);
});

test('a call that could not be made is not reported as made', async () => {
  await openCode({ auth: loseConnection });
  expect(await screen.findByText('Please check your internet connection.')).toBeTruthy();
  expect(screen.queryByText(/Call was made/)).toBeNull();
  // With no call made there is no countdown to sit out: the repeat is on offer at once.
  expect(screen.getByText('Repeat call')).toBeTruthy();
});
