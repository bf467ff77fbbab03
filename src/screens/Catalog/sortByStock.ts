export type Stock = { availability: number; availability_preorder: number };

/** What can be had at once comes first, most cars at the top; then what can be ordered. */
export const sortByStock = <Offer extends Stock>(offers: Offer[]): Offer[] =>
  [...offers].sort(
    (one, other) =>
      other.availability - one.availability ||
      // Equal stock keeps the backend's order.
      (one.availability ? 0 : other.availability_preorder - one.availability_preorder),
  );
