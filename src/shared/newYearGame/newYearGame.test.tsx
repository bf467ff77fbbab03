/*
 * Checks the list of violations and the points display for counts that are zero or absent.
 */
import { render, screen } from '@testing-library/react';

import { NewYearGamePoints } from './NewYearGamePoints';
import { getIdentifiedViolations } from './newYearGameRules';

test('violations come in one order, and only those that happened', () => {
  // The input names highSpeed first, yet sharpTurnLeft leads the result: the order does not come
  // from the object. The count of 0 drops out.
  expect(getIdentifiedViolations({ highSpeed: 1, sharpTurnLeft: 1, sharpBraking: 0 })).toEqual([
    'sharpTurnLeft',
    'highSpeed',
  ]);
  expect(getIdentifiedViolations(undefined)).toEqual([]);
});

test('a player without points sees none of the example’s', () => {
  render(<NewYearGamePoints todayCount={0} count={0} />);
  expect(screen.getByText('0')).toBeTruthy();
  expect(screen.queryByText(/74|315/)).toBeNull();
});
