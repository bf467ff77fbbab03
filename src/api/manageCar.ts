import { HTTP_REQUEST_TYPES } from '@packages/request';

import { getData } from './getData';
import { sendRequest } from './sendRequest';
import { toPathSegment } from './urlParts';

/** What a car answers to a command; `error` is set when it refused. */
export type CarCommandAnswer = { error?: string };

/** Sends a command ("engStart/") to the telematics unit of a car. */
export async function manageCar(command: string, simId: string): Promise<CarCommandAnswer | undefined> {
  try {
    const endpoint = `mta/manage/${command}${toPathSegment(simId)}`;
    const outcome = await sendRequest({ endpoint, method: HTTP_REQUEST_TYPES.GET });
    return getData(outcome) as CarCommandAnswer | undefined;
  } catch (failure) {
    return failure as CarCommandAnswer;
  }
}
