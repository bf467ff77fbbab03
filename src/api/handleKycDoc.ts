import { logError, logRequest, logResponse, logResponseError, logResponseStatus } from '@packages/logger';
import { getAPIHost, HTTP_REQUEST_TYPES, PROJECT_ID } from '@packages/request';
import { appendPhoto } from '@platform/appendPhoto';
import type { PhotoFile } from '@platform/photo.types';
import { timeLimit } from '@platform/timeLimit';

import { getAccessToken, sendWithToken } from './getAccessToken';
import { UPLOAD_TIME } from './sendRequest';

const TAG = '>>> KycDocUpload';
const METHOD = 'uploadKycDoc';

/** The photos of a customer's documents, in the order in which they are sent, and the server's names for them. */
const PART_NAMES = {
  passportPhoto: 'idFMain',
  registrationPhoto: 'idRegistration',
  licenseFrontPhoto: 'dLicenseFront',
  licenseBackPhoto: 'dLicenseBack',
  selfiePhoto: 'selfie',
} as const;

type Photos = Record<keyof typeof PART_NAMES, PhotoFile | null>;

/**
 * Uploads the photos for the check of a customer. `status` "ok" is a success. A failure of the upload comes
 * back as it was thrown; a failed token refresh is thrown.
 */
export async function handleKycDoc(
  photos: Photos,
  cancellation?: AbortController,
): Promise<{ status?: string } | undefined> {
  const token = await getAccessToken();
  const url = `${getAPIHost()}customer/client/image`;
  try {
    const body = new FormData();
    for (const [photo, partName] of Object.entries(PART_NAMES) as [keyof Photos, string][]) {
      const file = photos[photo];
      if (!file) throw new Error(`The photo ${photo} is missing.`);
      await appendPhoto(body, partName, file);
    }

    logRequest(TAG, METHOD, { url, method: HTTP_REQUEST_TYPES.POST, body: photos });
    const response = await sendWithToken(token, (validToken) =>
      fetch(url, {
        method: HTTP_REQUEST_TYPES.POST,
        headers: { Authorization: `Bearer ${validToken}`, 'X-Project': PROJECT_ID.VELMORA_CARVESTA },
        body,
        signal: timeLimit(UPLOAD_TIME, cancellation),
      }),
    );
    logResponseStatus(TAG, METHOD, response.status);
    const answer = await response.json();
    if (response.status === 201) logResponse(TAG, METHOD, answer);
    else logResponseError(TAG, METHOD, undefined, answer);
    return answer;
  } catch (failure) {
    logError(TAG, `${METHOD} error`, failure);
    return failure as { status?: string };
  }
}
