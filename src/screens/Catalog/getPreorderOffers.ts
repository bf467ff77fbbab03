import type { Stock } from './sortByStock';

/** What the pre-order lists show: cars of which there are some, those that can be ordered most at the top. */
export const getPreorderOffers = <Offer extends Stock>(offers: Offer[]): Offer[] =>
  offers
    .filter(({ availability }) => availability > 0)
    .sort((one, other) => other.availability_preorder - one.availability_preorder);
