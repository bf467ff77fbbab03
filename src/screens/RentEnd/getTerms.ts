import { isGoodAnswer } from '@/api/isGoodAnswer';
import { isResponseErrorCode } from '@/api/isResponseErrorCode';
import { getProlongateInfo } from '@/api/prolongation';
import type { ProlongationRefusal } from '@/api/prolongation';
import type { VehicleId } from '@/api/VehicleId';

/** How far a rent can be extended. A refusal says why not, and is an answer too. */
export async function getTerms(vehicleID: VehicleId) {
  const answer = await getProlongateInfo(vehicleID);
  if (isResponseErrorCode(answer)) return { refusal: answer as ProlongationRefusal };
  return isGoodAnswer(answer) ? { terms: answer } : undefined;
}
