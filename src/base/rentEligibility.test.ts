/*
 * Checks the second-rent rule row by row: a label, the wish and the expected answer. The refusals
 * for a missing promotion, half a year or a pre-booked car all ask for 'freedom', which would
 * otherwise pass, so only the condition named can cause them.
 */
import { checkSecondRentAvailability } from './rentEligibility';

/**
 * The rule reads nothing of a running rent but `type_order`, so one field is enough.
 */
const freedom = { type_order: 'freedom' };
const yearPromotionType = 'FirstYearTogetherPromo';

test.each([
  ['a Vizezad', { typeOrder: 'freedom', yearPromotionType }, true],
  [
    'a Vozodered beside one Vizezad',
    { typeOrder: 'vozodered', yearPromotionType, activeSessions: [freedom] },
    true,
  ],
  [
    'a Vozodered beside two Vizezad',
    { typeOrder: 'vozodered', yearPromotionType, activeSessions: [freedom, freedom] },
    false,
  ],
  ['a Vozodered alone', { typeOrder: 'vozodered', yearPromotionType }, false],
  ['a Country', { typeOrder: 'country', yearPromotionType, activeSessions: [freedom] }, false],
  ['anything without a promotion', { typeOrder: 'freedom', yearPromotionType: undefined }, false],
  ['anything after half a year', { typeOrder: 'freedom', yearPromotionType: 'HalfYearTogetherPromo' }, false],
  [
    'anything beside a pre-booked car',
    { typeOrder: 'freedom', yearPromotionType, priorityRentExists: true },
    false,
  ],
])('%s as the second rent', (_what, wish, isPossible) => {
  expect(checkSecondRentAvailability(wish)).toBe(isPossible);
});
