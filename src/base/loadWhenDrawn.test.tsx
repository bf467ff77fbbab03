/*
 * Checks that `loadWhenDrawn` tries again after a failed load and then draws the view with its
 * props.
 */
import { render, screen } from '@testing-library/react';

import { loadWhenDrawn } from './loadWhenDrawn';

test('a view whose code could not be fetched comes by itself as soon as it can', async () => {
  const Footer = ({ year }: { year: number }) => <p>Since {year}</p>;
  // The first call fails, which sets the one-second timer; the calls after it bring the view.
  const load = jest.fn().mockRejectedValueOnce(new TypeError('Loading failed')).mockResolvedValue(Footer);
  const LateFooter = loadWhenDrawn<{ year: number }>(load);
  render(<LateFooter year={2021} />);
  expect(await screen.findByText('Since 2021')).toBeTruthy();
});
