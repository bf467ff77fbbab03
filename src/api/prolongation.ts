import type { BilingualText } from '@/base/BilingualText';
import type { ClockTime } from '@/base/days';

import { fetchApi, orderOnce, sendApi } from './fetchApi';
import { getRefusal, isFinalRefusal } from './getRefusal';
import { isGoodAnswer } from './isGoodAnswer';
import { withLists, withNumbers } from './normalise';
import type { UCSResult } from './payments';
import type { VehicleId } from './VehicleId';

type PriceBand = { period: [lowest: number, highest: number]; price: number };

/** By what a rent can be extended. Months and days of the status "POSSIBLE" may be added. */
export type ProlongateInfo = {
  freedomItems: { date_start: ClockTime; date_end: ClockTime; status: string; price?: number }[];
  /** The band that holds the chosen number of months gives the monthly price. */
  freedomPrices: (PriceBand & { description?: string })[];
  /** `dts` is the day. */
  countryItems: { dts: ClockTime; status: string }[];
  /** The band that holds the rent's days after the extension gives the daily price. */
  countryPrices: (PriceBand & { type: string })[];
};

/** A refusal to extend. Any but that for debts explains itself. */
export type ProlongationRefusal = { code: number; message?: BilingualText };
export const DEBTS_EXIST = 400;

export const getProlongateInfo = (vehicle_id: VehicleId) =>
  fetchApi<ProlongateInfo>({ method: 'prolongation/prolongateInfo', vehicle_id })
    .then(withNumbers('price'))
    .then(withLists('freedomItems', 'freedomPrices', 'countryItems', 'countryPrices'));

/**
 * How far a rent can be extended. A refusal says why not, and is an answer too; a breakdown is none, unless it brings a
 * reason for the customer.
 */
export async function getTerms(vehicleID: VehicleId) {
  const answer = await getProlongateInfo(vehicleID);
  if (isGoodAnswer(answer)) return { terms: answer };
  const refusal = getRefusal(answer);
  const hasReason = refusal?.message && typeof refusal.message === 'object';
  return hasReason || isFinalRefusal(refusal) ? { refusal: refusal as ProlongationRefusal } : undefined;
}

/** Extends a monthly rent at once. `period` is the new length in months less one. */
export const prolongateSession = (vehicle_id: VehicleId, period: number) =>
  sendApi({ method: 'prolongation/prolongateSession', vehicle_id, period });

/** A daily rent is longer once it is paid. `date_end` is the new last day, "2026-03-10". */
export const prolongateSessionCountry = (vehicle_id: VehicleId, date_end: ClockTime, sum?: number) =>
  orderOnce<UCSResult>({ method: 'prolongation/prolongateSession', vehicle_id, date_end }, sum);

/** An offer of the service to extend the rent. */
export type AdditionalPeriodApplication = {
  title?: BilingualText;
  description?: BilingualText;
  /** An HTML fragment. */
  descriptionHtml?: BilingualText;
};

export const getAdditionalPeriodApplications = () =>
  fetchApi<AdditionalPeriodApplication>({ method: 'reservationSession/getAdditionalPeriodApplications' });

export const resolveAdditionalPeriodApplication = (success: boolean) =>
  sendApi({ method: 'reservationSession/resolveAdditionalPeriodApplication', success });
