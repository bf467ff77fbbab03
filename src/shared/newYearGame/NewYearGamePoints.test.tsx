/*
 * Checks that zero points count as given, so the defaults 74 and 315 stay out.
 */
import { render, screen } from '@testing-library/react';

import { NewYearGamePoints } from './NewYearGamePoints';

test('a player without points sees none of the example’s', () => {
  render(<NewYearGamePoints todayCount={0} count={0} />);
  expect(screen.getByText('0')).toBeTruthy();
  expect(screen.queryByText(/74|315/)).toBeNull();
});
