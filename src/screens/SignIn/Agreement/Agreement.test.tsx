/*
 * Walks through the consent page as a customer would, from two empty boxes to the page that
 * follows.
 */
import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { renderScreen } from '@/shell/testing/renderScreen';

test('the customer goes on once both documents are accepted', async () => {
  await renderScreen('Agreement');
  // Taken in page order: first the terms, then the contract.
  const [terms, contract] = await screen.findAllByRole('checkbox');
  const confirm = screen.getByRole('button', { name: 'Confirm' });

  await userEvent.click(terms);
  // One consent of two is not enough.
  expect(confirm).toHaveProperty('disabled', true);
  await userEvent.click(contract);
  await userEvent.click(confirm);
  expect(await screen.findByText('Please, take a photo of your documents')).toBeTruthy();
});
