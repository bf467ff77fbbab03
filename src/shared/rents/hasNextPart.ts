import { DRIVING_STATUSES } from '@/base/rents';
import type { DrivingStatus } from '@/base/rents';

const announced: DrivingStatus[] = [
  DRIVING_STATUSES.WAIT_HALF_SESSION_START,
  DRIVING_STATUSES.WAIT_PROLONGED_SESSION_START,
];

/** The rent goes on for a further part, which is booked already. */
export const hasNextPart = (statuses: DrivingStatus[]) =>
  statuses.some((status) => announced.includes(status));
