/*
 * Opens the InsurancePolicy screen with the insurance data already in its route params. Policies
 * that are there must show their titles and dates; with none, or with no answer, the button must
 * open a phone number.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { renderScreen } from '@/shell/testing/renderScreen';

/**
 * Noon leaves room on both sides: a time zone a few hours away still gives the date expected
 * below.
 */
const kasko = { current: { type: 'kasko', docNum: 'K 1', endDate: '2027-03-10T12:00:00Z' } };
const osago = { current: { type: 'osago', docNum: 'O 2', endDate: '2027-04-11T12:00:00Z' } };

// osago comes first in the data, yet CASCO is expected first: the order is the screen's own.
test.each([
  ['both', { osago, kasko }, ['CASCO', 'OSAGO']],
  ['one', { osago, kasko: {} }, ['OSAGO']],
])('shows %s', async (_case, insuranceInfo, titles) => {
  await renderScreen('InsurancePolicy', { params: { insuranceInfo } });
  expect(await screen.findByText('11.04.2027')).toBeTruthy();
  expect(screen.getAllByText(/^(CASCO|OSAGO)$/).map(({ textContent }) => textContent)).toEqual(titles);
});

test.each([
  ['there is none', {}],
  ['no answer came', undefined],
])('offers a call when %s', async (_case, insuranceInfo) => {
  await renderScreen('InsurancePolicy', { params: { insuranceInfo } });
  await userEvent.click(await screen.findByRole('button', { name: /please call support/ }));
  expect(phone.opened.at(-1)).toMatch(/^tel:\d{11}$/);
});
