import type { Answer } from './answers';
import { getData } from './getData';
import { fetchRequest, sendRequest, toFetchAPIData } from './sendRequest';
import type { RpcParamsEnvelope } from './sendRequest';

// `fetchApi` and `sendApi` for calls that a guest makes too: they never turn a customer away. A failure comes back as
// it was thrown.

export const fetchApiUnauthorized = <Content>(request: RpcParamsEnvelope) =>
  complete<Content>(request, fetchRequest);

export const sendApiUnauthorized = <Content>(request: RpcParamsEnvelope) =>
  complete<Content>(request, sendRequest);

async function complete<Content>(
  request: RpcParamsEnvelope,
  transfer: typeof fetchRequest,
): Promise<Answer<Content>> {
  try {
    const data = getData(await transfer(toFetchAPIData(request)));
    return (data as { result?: Content } | undefined)?.result;
  } catch (failure) {
    return failure as Answer<Content>;
  }
}
