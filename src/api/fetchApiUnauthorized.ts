import type { Answer } from './answers';
import { getData } from './getData';
import { sendRequest, toFetchAPIData } from './sendRequest';
import type { RpcParamsEnvelope } from './sendRequest';

/** For calls that a guest makes too: it never turns a customer away. A failure comes back as it was thrown. */
export async function fetchApiUnauthorized<Content>(request: RpcParamsEnvelope): Promise<Answer<Content>> {
  try {
    const data = getData(await sendRequest(toFetchAPIData(request)));
    return (data as { result?: Content } | undefined)?.result;
  } catch (failure) {
    return failure as Answer<Content>;
  }
}
