import { setPinCode } from '@/store/auth/authSlice';
import { store } from '@/store/store';
import { logError } from '@packages/logger';
import { CURRENT_LOG_FILE_PATH } from '@packages/logger/logFiles';
import { createPinDigest } from '@packages/pin';
import { sleep } from '@packages/ui-kit/sleep';
import { files } from '@platform/files';

import { bindCard } from './cards';
import { getUserProfile, sendFcmToken } from './client';
import { getAcceptanceActUrl, getDocument } from './documents';
import { handleKycDoc } from './handleKycDoc';
import { getNewYearPrize, uploadNewYearGamePromoDocs } from './newYearGame';
import { createFreedomRent } from './orders';
import { addOrgInfo, getOrganizationInfo } from './organizations';
import type { CompanyApplication } from './organizations';
import { getBonusMileage } from './promotions';
import { signIn } from './testing/signIn';
import { postTirefitMake } from './tireFitting';

const ONE_TIME_CODE = '1234'; // of every customer of the stand-in
const PIN = '7391';
const PUSH_TOKEN = 'push:dGhlIHBob25l';
const SNILS = '112-233-445 95';
const INN = '7705123452';
const HOME = 'Лесная, д 20';

/** The session's log, once everything up to now is written. */
async function readLog(): Promise<string> {
  logError('>>> Test', 'the last entry');
  for (;;) {
    // A read that fails counts as an empty text and is tried again 10 ms later. The loop has no
    // limit of its own; it ends once the entry logged above shows up.
    const text = await files.readText(CURRENT_LOG_FILE_PATH).catch(() => '');
    if (text.includes('the last entry')) return text;
    await sleep(10);
  }
}

test('a whole journey leaves no secret in the log', async () => {
  const { auth, control } = await signIn('+79000000050');
  store.dispatch(setPinCode(await createPinDigest(PIN)));

  // Calls that carry the token in their body or in their address.
  const { accessToken, refreshToken } = auth;
  await sendFcmToken(accessToken, PUSH_TOKEN);
  await getBonusMileage(accessToken, 'FREEDOM');
  await getDocument({ enum: 'CAR_INSPECTION', token: accessToken });
  await getAcceptanceActUrl(20_001);
  await bindCard(accessToken);

  await getOrganizationInfo('address', HOME);
  await createFreedomRent(0, 'LIGHT', 'Dorna', '', '', '', [], 55.78, 37.59, HOME);
  await getOrganizationInfo('organization', INN);
  await addOrgInfo({ taxIdentificationNumber: INN, legalEntityAddress: HOME } as CompanyApplication);
  await getNewYearPrize(SNILS, INN, HOME, 'moscow');
  await uploadNewYearGamePromoDocs('Anna', SNILS, INN);

  // Two hours later the access token has expired. What fails is logged once more.
  const later = Date.now() + 7_200_000;
  jest.spyOn(Date, 'now').mockReturnValue(later);
  await getUserProfile();
  // Without a real refresh, `nextAccessToken` below would only repeat the first token.
  expect(auth.accessToken).not.toBe(accessToken);
  await control({ fail: { call: 'client/deviceToken', status: 502, body: '<html>' } });
  await sendFcmToken(auth.accessToken, PUSH_TOKEN);

  // These two are sent without the request package.
  await postTirefitMake('rent', '2026-03-10T07:00:00Z');
  await files.write('/documents/photo.jpg', 'a picture');
  const photo = { uri: '', path: '/documents/photo.jpg', name: 'photo.jpg', size: 9 };
  await handleKycDoc({
    passportPhoto: photo,
    registrationPhoto: photo,
    licenseFrontPhoto: photo,
    licenseBackPhoto: photo,
    selfiePhoto: photo,
  });

  const log = await readLog();
  // An empty log would pass the search too, so a known call must be found in it first.
  expect(log).toContain('client/deviceToken');
  // A match counts only when no word character, dot or hyphen touches it: the code 1234 is not
  // found inside the INN 7705123452, but is found between quotes. The names stay in the pairs, so
  // a failure shows which value was logged.
  const found = Object.entries({
    accessToken,
    refreshToken,
    nextAccessToken: auth.accessToken,
    nextRefreshToken: auth.refreshToken,
    PUSH_TOKEN,
    ONE_TIME_CODE,
    PIN,
    SNILS,
    INN,
    HOME,
  }).filter(([, secret]) => new RegExp(`(?<![\\w.-])${secret}(?![\\w.-])`).test(log));
  expect(found).toEqual([]);
});
