import type { BilingualText } from '@/base/BilingualText';
import type { InstantText } from '@/base/phoneTime';

import { sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { withNumbers } from './normalise';
import { toPhoneNumber } from './toPhoneNumber';
import type { VehicleId } from './VehicleId';

/** Answers to an invitation of a driver. */
export const SecondDriverResponseMessageEnum = {
  DRIVER_NOT_FOUND: 'driver_not_found',
  VEHICLE_NOT_FOUND: 'vehicle_not_found',
  DRIVER_IS_BLOCKED: 'driver_is_blocked',
  OWNER_OF_RENT: 'owner_of_rent',
  DRIVER_NOT_APPROVED: 'driver_not_approved',
  DRIVER_REQUESTED_DELETION: 'driver_requested_deletion',
  DRIVER_ATTACH_SUCCESS: 'driver_attach_success',
  DRIVER_EXISTS: 'driver_exists',
  DRIVER_DECLINED: 'driver_decline_request',
  MAX_RENT_LIMIT: 'max_rent_limit',
  DRIVER_MAX_RENT_LIMIT: 'driver_max_rent_limit',
  DRIVER_ADD_DISABLED: 'driver_add_disabled',
} as const;

/** @public The list of drivers goes by `accepted_date` instead. */
export const DriverStatusEnum = { IN_PROGRESS: 'IN_PROGRESS', ACCEPTED: 'ACCEPTED' } as const;

/** Somebody else who drives a rented car. */
export type AdditionalDriver = {
  _id: string;
  /** The phone number, digits only. */
  number: number;
  first_name?: string;
  last_name?: string;
  middle_name?: string;
  /** Absent until the driver has accepted. */
  accepted_date?: InstantText;
  status?: BilingualText;
  /** Set while the driver's removal is pending. */
  deleteCreatedDate?: InstantText;
};

export const getDrivers = (vehicle_id: VehicleId) =>
  fetchApiList<AdditionalDriver>({ method: 'vehicle/getDrivers', vehicle_id }, '_id').then(
    withNumbers('number'),
  );

/** Invites the owner of a phone number, typed in any way. */
export const addSecondDriver = (phone: string, vehicle_id: VehicleId) =>
  sendApi<{ success?: boolean; message?: string }>({
    method: 'vehicle/addDriver',
    number: toPhoneNumber(phone),
    vehicle_id,
  });

export const removeDriver = (driverId: string, sessionId: string, vehicleId: VehicleId) =>
  sendApi({ method: 'reservationSession/removeDriver', driverId, sessionId, vehicleId });

/** An additional driver asks to leave the rent. */
export const driverRemoveYourSelf = (sessionId: string) =>
  sendApi({ method: 'reservationSession/removeYourSelf', sessionId });

/** An invitation to drive somebody's car. */
export type AdditionalDriverInvite = {
  sessionId: string;
  tenant?: { _id?: string; first_name?: string; last_name?: string; middle_name?: string };
  vehicle?: { _id?: string; vehicle_id?: number; license?: string; model?: string };
  date_add?: InstantText;
};

export const getReceivingInvitations = () =>
  fetchApiList<AdditionalDriverInvite>({ method: 'client/receivingInvitations' });

export const acceptOrRejectAddDriver = (sessionId: string, success: boolean) =>
  sendApi({ method: 'vehicle/acceptOrRejectAddDriver', success, sessionId });
