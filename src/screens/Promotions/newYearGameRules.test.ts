/*
 * Names highSpeed first but expects sharpTurnLeft first, so the input's order must not matter.
 */
import { getIdentifiedViolations } from './newYearGameRules';

test('violations come in one order, and only those that happened', () => {
  expect(getIdentifiedViolations({ highSpeed: 1, sharpTurnLeft: 1, sharpBraking: 0 })).toEqual([
    'sharpTurnLeft',
    'highSpeed',
  ]);
  expect(getIdentifiedViolations(undefined)).toEqual([]);
});
