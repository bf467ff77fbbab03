/*
 * Asks three things about a rent at once: what is due, who else drives it and whether it can be
 * extended. Each part may come back undefined, which means "not known" rather than "nothing", and
 * each is kept apart, so one failed question doesn't wipe what another has told. The hook then
 * turns the kept parts into plain values with defaults for the page.
 */
import { getDrivers } from '@/api/drivers';
import type { Driving } from '@/api/driving';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { checkCurrentDebt } from '@/api/payments';
import { DEBTS_EXIST, getProlongateInfo } from '@/api/prolongation';
import type { ProlongationRefusal } from '@/api/prolongation';
import type { VehicleId } from '@/api/VehicleId';
import { isProlongationSubscription } from '@/base/rentEligibility';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';

/** Why the rent can't be extended now; `null` when it can. */
export type ProlongationError = 'debts_exists' | { message?: ProlongationRefusal['message'] } | null;

/** What else changes with a rent. A question that fails leaves what is known. */
export function useRentNews(driving: Driving) {
  const { answer, reload } = useAnswer(() => loadNews(driving), [driving]);
  const news = useKept(answer);
  // Kept part by part: an answer with good drivers but failed payments renews the drivers and
  // leaves the payments known before.
  const payments = useKept(answer?.payments);
  const drivers = useKept(answer?.drivers);
  const prolongation = useKept(answer?.prolongation);
  return {
    hasCome: Boolean(news),
    payments,
    leavingDrivers: drivers?.filter(({ deleteCreatedDate }) => deleteCreatedDate) ?? [],
    prolongationError: prolongation?.error ?? null,
    reload,
  };
}

async function loadNews({ vehicle, all_dates, isAdditionalDriver }: Driving) {
  const vehicleID = vehicle?.last_id ?? 0;
  const canProlong = isProlongationSubscription(all_dates?.date_start, all_dates?.date_end);
  // An additional driver is asked only about the drivers. A skipped question is a plain undefined,
  // which Promise.all passes through in its place, so the order of the three names must match the
  // order here.
  const [payments, drivers, prolongation] = await Promise.all([
    isAdditionalDriver ? undefined : checkCurrentDebt(vehicleID),
    getDrivers(vehicleID),
    isAdditionalDriver || !canProlong ? undefined : checkProlongationInfo(vehicleID),
  ]);
  return {
    // An empty answer is one too: nothing is due.
    payments: payments === null ? {} : isGoodAnswer(payments) ? payments : undefined,
    drivers: isGoodAnswer(drivers) ? drivers : undefined,
    prolongation,
  };
}

async function checkProlongationInfo(
  vehicleID: VehicleId,
): Promise<{ error: ProlongationError } | undefined> {
  const answer = await getProlongateInfo(vehicleID);
  // Wrapped in an object, so that "can be extended" differs from undefined, which means that
  // nobody knows.
  if (isGoodAnswer(answer)) return { error: null };
  const refusal = getRefusal(answer);
  if (!refusal) return undefined; // the question failed, and that says nothing about the rent
  // The code is compared as a number, so it may come as text too.
  if (Number(refusal.code) === DEBTS_EXIST) return { error: 'debts_exists' };
  const message = refusal.message as ProlongationRefusal['message'];
  return { error: { message } };
}
