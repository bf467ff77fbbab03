/*
 * Checks how documents appear: titles by key, raw text, a missing text and a failed request. Most
 * cases open DocAsync with a prepared answer; one opens Doc without parameters.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { refusal } from '@/api/testing/refusal';
import { renderScreen } from '@/shell/testing/renderScreen';

const open = (answer: unknown) =>
  renderScreen('DocAsync', {
    params: { enum: 'RULES' },
    answers: { 'document/getDocumentByEnum': answer },
  });

test('shows keys as their texts, and everything else letter by letter', async () => {
  // The tag has to be found as visible text, which would fail if it were turned into an element.
  await open({ title: 'privacy_policy', text: '<img src=x onerror="alert(1)">' });
  expect(await screen.findByText('Privacy policy')).toBeTruthy();
  expect(screen.getByText('<img src=x onerror="alert(1)">')).toBeTruthy();
});

test('a document without a text says so', async () => {
  await open({ title: 'Rules' });
  expect(await screen.findByText(/isn’t here yet/)).toBeTruthy();
});

test('so does one that is opened without a record', async () => {
  await renderScreen('Doc');
  expect(await screen.findByText(/isn’t here yet/)).toBeTruthy();
});

test('a document that did not come can be asked for again', async () => {
  let answer: unknown = refusal(500, 'Broken');
  // Passing a function instead of the value lets the second request see the answer that is
  // assigned further down. The first one gets the refusal.
  await open(() => answer);
  const again = await screen.findByRole('button', { name: 'Try again' });
  answer = { title: 'Rules', text: 'Drive with care' };
  await userEvent.click(again);
  expect(await screen.findByText('Drive with care')).toBeTruthy();
});
