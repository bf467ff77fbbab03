type PromotionsProps = {
  /** The rented car: `sim_id` and `last_id` of the rent's vehicle. */
  sessionParams: { simId: string; vehicleId: number };
};

/** The promotions that a rented car takes part in. Draws nothing yet. */
export const Promotions = (_props: PromotionsProps) => null;
