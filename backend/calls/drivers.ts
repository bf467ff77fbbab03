/*
 * Manages additional drivers from both sides: the owner invites and removes them, and the invited
 * customer accepts, rejects or leaves. The state of a driver lives in the entry in rent.drivers: a
 * new entry is an invitation, acceptedAt marks it accepted and leavesAt marks it leaving. The
 * owner's calls reach the rent through the vehicle id, the driver's calls through invitationsOf
 * and the rent id, and both change the same entries.
 */
import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { accountOf } from '../world/accountOf.ts';
import { isoText } from '../world/dates.ts';
import { currentStatus } from '../world/documentCheck.ts';
import type { Rent } from '../world/Rent.ts';
import { findOwnRent, invitationsOf, newId, ownRent } from '../world/rents.ts';
import type { World } from '../world/World.ts';
import { done, type CallRequest, type Calls } from './Call.ts';

/**
 * Counts entries in the list, so invitations without an answer take up places too.
 */
const MOST_DRIVERS = 3;

const invited = { ru: 'Ожидает ответа', en: 'Invited' };
const accepted = { ru: 'Добавлен', en: 'Accepted' };
const leaving = { ru: 'Удаляется', en: 'Leaving' };

/**
 * Finds the caller's own entry in somebody else's rent, where sessionId is the rent's id. It must
 * return the stored objects and not copies, because the callers write to them.
 */
function invitation(world: World, account: Account, sessionId: string) {
  const found = invitationsOf(world, account).find(({ rent }) => rent.id === sessionId);
  if (!found) throw new Refusal(409, 'The invitation has been taken back');
  return found;
}

/** Why somebody can't become a driver of the rent; nothing if they can. */
function objection(world: World, owner: Account, rent: Rent, phone: string) {
  // The order decides which message wins: somebody already on a full rent gets driver_exists, not
  // max_rent_limit.
  if (phone === owner.phone) return 'owner_of_rent';
  const driver = accountOf(world, phone);
  const status = currentStatus(world, driver);
  if (status === 1 || driver.refusal === 'User not found!') return 'driver_not_found';
  if (rent.drivers.some((other) => other.phone === phone)) return 'driver_exists';
  if (rent.drivers.length >= MOST_DRIVERS) return 'max_rent_limit';
  // A refusal of "User not found!" was answered above, so here it is some other refusal.
  if (status === 0 || driver.refusal) return 'driver_is_blocked';
  // Statuses 0 and 1 have been dealt with by now; of the rest only 4 goes on to the check for a
  // deletion ticket.
  if (status !== 4) return 'driver_not_approved';
  return driver.deletionTickets.some((ticket) => ticket.status === 'CREATED')
    ? 'driver_requested_deletion'
    : undefined;
}

export const driverCalls: Calls = {
  'vehicle/getDrivers': ({ world, account, params }: CallRequest<{ vehicle_id: number }>) =>
    (findOwnRent(account, params.vehicle_id)?.drivers ?? []).map((driver) => {
      const { name } = accountOf(world, driver.phone);
      // The number loses the plus sign in front of the phone. The two dates are left out until
      // they are set, and leaving outranks accepted because a leaving driver still has acceptedAt.
      return {
        _id: driver.id,
        number: Number(driver.phone.slice(1)),
        first_name: name.first,
        last_name: name.last,
        middle_name: name.middle,
        ...(driver.acceptedAt && { accepted_date: isoText(driver.acceptedAt) }),
        status: driver.leavesAt ? leaving : driver.acceptedAt ? accepted : invited,
        ...(driver.leavesAt && { deleteCreatedDate: isoText(driver.leavesAt) }),
      };
    }),

  'vehicle/addDriver': ({ world, account, params }: CallRequest<{ number: number; vehicle_id: number }>) => {
    const rent = ownRent(account, params.vehicle_id);
    // Accounts are compared and looked up by phone with a leading plus, while the application
    // sends bare digits.
    const phone = `+${params.number}`;
    const message = objection(world, account, rent, phone);
    // An objection is an ordinary answer with a message key, not a thrown Refusal.
    if (message) return { success: false, message };
    rent.drivers.push({ id: newId(), phone });
    return { success: true, message: 'driver_attach_success' };
  },

  'reservationSession/removeDriver': ({
    account,
    params,
  }: CallRequest<{ driverId: string; vehicleId: number }>) => {
    const rent = ownRent(account, params.vehicleId);
    // An unknown driverId changes nothing and is still answered with done.
    rent.drivers = rent.drivers.filter((driver) => driver.id !== params.driverId);
    return done;
  },

  'client/receivingInvitations': ({ world, account }) =>
    invitationsOf(world, account)
      .filter(({ driver }) => !driver.acceptedAt)
      .map(({ owner, rent }) => ({
        sessionId: rent.id,
        tenant: {
          _id: String(owner.id),
          first_name: owner.name.first,
          last_name: owner.name.last,
          middle_name: owner.name.middle,
        },
        vehicle: {
          _id: String(rent.car.id),
          vehicle_id: rent.car.id,
          license: rent.car.license,
          model: rent.car.model.name,
        },
        date_add: isoText(rent.createdAt),
      })),

  'vehicle/acceptOrRejectAddDriver': ({
    world,
    account,
    params,
  }: CallRequest<{ success: boolean; sessionId: string }>) => {
    const { rent, driver } = invitation(world, account, params.sessionId);
    // Accepting keeps the entry and stamps it, which also takes it out of receivingInvitations.
    // Rejecting drops it by object identity, so the owner can invite the same phone again.
    if (params.success) driver.acceptedAt = world.now();
    else rent.drivers = rent.drivers.filter((other) => other !== driver);
    return done;
  },

  'reservationSession/removeYourSelf': ({ world, account, params }: CallRequest<{ sessionId: string }>) => {
    // The entry stays in the list with its leaving time, and the owner sees the driver as leaving.
    invitation(world, account, params.sessionId).driver.leavesAt = world.now();
    return done;
  },
};
