/*
 * Answers the calls about the customer: the profile, its type and e-mail, the cards and the photos
 * of documents. The profile is put together anew from the account on each call, so changes made by
 * other calls show in the next answer. Photos go into `world.uploads`, while the account keeps
 * their paths; the document check begins once these are in place.
 */
import { randomUUID } from 'node:crypto';

import { Refusal } from '../Refusal.ts';
import type { Account } from '../world/Account.ts';
import { cityOf } from '../world/cities.ts';
import { DAY, isoText, SECOND } from '../world/dates.ts';
import { beginDocumentCheck, currentStatus } from '../world/documentCheck.ts';
import type { Rent } from '../world/Rent.ts';
import { findOwnRent } from '../world/rents.ts';
import type { World } from '../world/World.ts';
import { created, done, type CallRequest, type Calls } from './Call.ts';

/**
 * Gives nothing when no car is pre-booked. The order counts its start in seconds and a rent in
 * milliseconds, hence the division and the multiplication by `SECOND`. `until` is the earlier of
 * three days from now and the ordered start: an order starting in five days gets three, one
 * starting tomorrow ends tomorrow.
 */
const preBookedRecord = ({ preBooked }: Account, world: World, rent?: Rent) =>
  preBooked && {
    _id: `prebooked-${preBooked.car.id}`,
    vehicleId: preBooked.car.id,
    model: preBooked.car.model.name,
    license: preBooked.car.license,
    preBooked: {
      ...preBooked.order,
      ...(rent && { date_start: rent.start / SECOND }), // it can be moved once it is paid
      until: isoText(Math.min(world.now() + 3 * DAY, preBooked.order.date_start * SECOND)),
      dealerTimezone: cityOf(preBooked.car.dealership.city).timeZone,
    },
  };

const profile = ({ world, account }: CallRequest) => {
  const read = account.messages.filter((message) => message.read).length;
  // A rent of the pre-booked car means that the booking went through, which sets
  // `preBookedSuccess` and the start date in the record.
  const nextRent = account.preBooked && findOwnRent(account, account.preBooked.car.id);
  return {
    status: currentStatus(world, account),
    type: account.type,
    org: account.org,
    last_id: account.id,
    email: account.email || undefined,
    number: Number(account.phone.slice(1)),
    ucsinfo: account.cards,
    isDeleted: account.isDeleted,
    messages: { total: account.messages.length, read, unread: account.messages.length - read },
    passport: { photo: account.photos.passport },
    dlicense: { photo: account.photos.dlicense },
    yearGift: Boolean(account.promotion),
    preBookedSuccess: Boolean(nextRent),
    preBookedVehicle: preBookedRecord(account, world, nextRent),
  };
};

type Photos = Record<'idFMain' | 'idRegistration' | 'selfie' | 'dLicenseFront' | 'dLicenseBack', Blob>;

/**
 * Stores the photos one after another and returns their paths in the order given, by which the
 * caller's lists tell one document from another.
 */
async function keepPhotos(world: World, photos: Blob[]) {
  const paths: string[] = [];
  for (const photo of photos) {
    // A missing part is nothing, a misnamed one a text.
    if (!photo || typeof photo === 'string') throw new Refusal(400, 'A photo is missing');
    const path = `/uploads/${randomUUID()}.jpg`;
    // The path is the key of the upload, so the stored text is all that is needed to find the
    // bytes again.
    world.uploads.set(path, { type: 'image/jpeg', bytes: new Uint8Array(await photo.arrayBuffer()) });
    paths.push(path);
  }
  return paths;
}

export const profileCalls: Calls = {
  'client/profile': profile,

  'client/deviceToken': () => done,

  'client/setType': ({ account, params }: CallRequest<{ type: Account['type'] }>) => {
    account.type = params.type;
    return done;
  },

  'client/changeEmail': ({ account, params }: CallRequest<{ email: string }>) => {
    account.email = params.email;
    return done;
  },

  'client/getCreditCard': ({ account }) => ({ ucsinfo: account.cards }),

  'POST customer/client/image': async ({ world, account, params }: CallRequest<Photos>) => {
    // The assignment waits for both lists. If a photo is missing, the refusal leaves the account's
    // former photos in place and no check begins.
    account.photos = {
      passport: await keepPhotos(world, [params.idFMain, params.idRegistration, params.selfie]),
      dlicense: await keepPhotos(world, [params.dLicenseFront, params.dLicenseBack]),
    };
    beginDocumentCheck(world, account);
    return created();
  },
};
