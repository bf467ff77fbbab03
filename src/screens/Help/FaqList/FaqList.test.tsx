/*
 * Drives the list of questions as a customer would: searching, opening a category, voting and
 * sending a question. The form's cases share a helper that signs in, prepares the service's answer
 * and collects the messages that were sent.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { loseConnection } from '@/api/testing/loseConnection';
import { refusal } from '@/api/testing/refusal';
import { INSURER_APP_WEB_SITE } from '@/base/contacts';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';

const search = () => screen.findByRole('textbox', { name: 'Find your question' });

test('the search answers when the customer pauses, and gives the categories back', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  await renderScreen('FaqList');
  // The change event sets the whole text at once. The next check runs before the pause in typing
  // is over, so the categories must still be there.
  fireEvent.change(await search(), { target: { value: 'insurance claim' } });
  expect(screen.getByText('Force Majeure')).toBeTruthy();

  await userEvent.click(await screen.findByText('How do I file an insurance claim after an accident?'));
  expect(screen.queryByText('Force Majeure')).toBeNull();
  await userEvent.click(screen.getByRole('link', { name: 'Insurer App' }));
  expect(phone.opened).toContain(INSURER_APP_WEB_SITE);

  // Two open brackets are no valid regular expression, so this would throw if the search used the
  // text as a pattern unescaped.
  fireEvent.change(await search(), { target: { value: '((' } });
  expect(await screen.findByText('Nothing found. Try other words.')).toBeTruthy();
  fireEvent.change(await search(), { target: { value: '' } });
  expect(await screen.findByText('Force Majeure')).toBeTruthy();
});

test('a category opens with its first answer, which thanks for a vote', async () => {
  await renderScreen('FaqList');
  await userEvent.click(await screen.findByText('Support and roadside assistance'));
  expect(await screen.findByText(/Around the clock/)).toBeTruthy();

  await userEvent.click(screen.getByRole('button', { name: 'Yes' }));
  expect(screen.getByText('Thank you for the feedback!')).toBeTruthy();
  // The thanks go away by themselves, and the question about helpfulness must not come back after
  // them.
  await waitFor(() => expect(screen.queryByText('Thank you for the feedback!')).toBeNull());
  expect(screen.queryByText('It was helpful')).toBeNull();
});

describe('the question form', () => {
  const field = () => screen.findByRole<HTMLTextAreaElement>('textbox', { name: 'Ask your question' });
  const button = () => screen.getByRole<HTMLButtonElement>('button', { name: 'Send' });

  // Logs in before the form is looked for, since guests don't get one. It returns a function, not
  // a list, so the messages are collected when the test asks and include those sent after opening.
  async function openForm(answer: unknown, email?: string) {
    const { sent } = await renderScreen('FaqList', {
      answers: { 'client/postFeedback': answer },
      actions: [login({ accessToken: 'token' }), setUserProfileOrigin({ email })],
    });
    await field();
    return () =>
      sent.filter(({ method }) => method === 'client/postFeedback').map(({ params }) => params.message);
  }

  test('is not for guests', async () => {
    await renderScreen('FaqList');
    // Waits for the screen to be drawn; otherwise the missing button would prove nothing.
    await search();
    expect(screen.queryByRole('button', { name: 'Send' })).toBeNull();
  });

  test.each([
    ['with the e-mail', 'anna@mail.ru', 'Where is my car?\n\n\nanna@mail.ru'],
    ['alone without one', undefined, 'Where is my car?'],
  ])('sends the question once, %s', async (_case, email, message) => {
    // The answer takes 50 ms, so the later clicks of the triple click can land while the first
    // request is still under way.
    const messages = await openForm(() => new Promise((go) => setTimeout(go, 50, { status: 'ok' })), email);
    // Nothing is typed yet, so there is nothing to send.
    expect(button().disabled).toBe(true);
    await userEvent.type(await field(), 'Where is my car?');
    await userEvent.tripleClick(button());

    expect(await screen.findByText('Message sent')).toBeTruthy();
    // Comparing the whole list checks the count and the wording together: three line breaks and
    // the e-mail follow the question, or nothing does when there is no e-mail.
    expect(messages()).toEqual([message]);
    await waitFor(async () => expect((await field()).value).toBe(''));
  });

  // A refusal, an answer whose status is not "ok" and a lost connection have to end alike: with an
  // error shown and the typed question still in the field.
  test.each([
    ['is refused', () => refusal(500, 'Broken')],
    ['gets an answer that is no yes', () => ({ status: 'later' })],
    ['is lost with the connection', loseConnection],
  ])('keeps a question that %s', async (_case, fail) => {
    await openForm(fail);
    await userEvent.type(await field(), 'Where is my car?');
    await userEvent.click(button());
    expect(await screen.findByText('An error appeared')).toBeTruthy();
    expect((await field()).value).toBe('Where is my car?');
  });
});
