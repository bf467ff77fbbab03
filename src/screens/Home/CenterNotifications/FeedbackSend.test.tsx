/*
 * Checks the form for the operator from the customer's side: what is typed, what reaches the
 * service and what the screen says afterwards. Each test opens the form through openForm with a
 * scripted answer and later reads the sent messages through the function it returns.
 */
import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

/**
 * The answer may be a plain value or a function that is called for each request.
 */
async function openForm(answer: unknown) {
  const { sent } = await renderScreen('CenterNotifications', {
    answers: { 'client/postFeedback': answer },
    actions: [login({ accessToken: 'token' })],
  });
  await userEvent.click(screen.getByRole('tab', { name: 'Chat with Operator' }));
  // The list is read when the returned function is called, so it includes what was sent after the
  // form was opened.
  return () =>
    sent.filter(({ method }) => method === 'client/postFeedback').map(({ params }) => params.message);
}

const field = () => screen.getByRole('textbox') as HTMLTextAreaElement;
const button = () => screen.getByRole('button', { name: 'Send' }) as HTMLButtonElement;

test('a message goes out once, as it was typed, however often the button is pressed', async () => {
  // The delay of 50 ms keeps the first request running while the other two clicks arrive.
  const messages = await openForm(() => new Promise((go) => setTimeout(go, 50, { status: 'ok' })));
  await userEvent.type(field(), '  ');
  // Two spaces are below the minimum of three characters. The third one enables the button, as
  // spaces count like any other character.
  expect(button().disabled).toBe(true);
  await userEvent.type(field(), ' ');
  await userEvent.tripleClick(button());

  await userEvent.click(await screen.findByRole('button', { name: 'OK' }));
  expect(messages()).toEqual(['   ']);
  expect(field().value).toBe('');
  expect(screen.getByText('0/500')).toBeTruthy();
  expect(button().disabled).toBe(true);
});

test('without a network nobody has to wait for one', async () => {
  const messages = await openForm({ status: 'ok' });
  await userEvent.type(field(), 'Where is my car?');
  phone.network.offline();
  await userEvent.click(button());
  expect(await screen.findByText('Please check your internet connection.')).toBeTruthy();

  phone.network.online();
  await userEvent.click(button());
  expect(await screen.findByText('Message sent')).toBeTruthy();
  // One entry shows that the attempt made offline was not sent later.
  expect(messages()).toEqual(['Where is my car?']);
});

test.each([
  ['is refused', () => refusal(500, 'Broken')],
  ['gets an answer that is no yes', () => ({ status: 'later' })],
  ['is lost with the connection', loseConnection],
])('a message that %s stays in the field and can be sent again', async (_case, fail) => {
  let tries = 0;
  // The first request sees tries at 0 and fails, the second sees 1 and succeeds.
  await openForm(() => (tries++ ? { status: 'ok' } : fail()));
  await userEvent.type(field(), 'Where is my car?');
  await userEvent.click(button());
  expect(await screen.findByText('Something went wrong. Please try again later.')).toBeTruthy();
  expect(field().value).toBe('Where is my car?');

  await userEvent.click(button());
  await waitFor(() => expect(screen.getByText('Message sent')).toBeTruthy());
});
