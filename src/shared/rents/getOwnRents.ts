import type { ActiveDriving } from '@/api/driving';

/** Without the rents of others that the customer may drive. */
export const getOwnRents = (rents: ActiveDriving[]) => rents.filter((rent) => !rent.isAdditionalDriver);
