import { getUserProfile } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { addOrgInfo } from '@/api/organizations';
import type { CompanyApplication } from '@/api/organizations';
import { isCompanyAwaited } from '@/base/accounts';
import type { RouteName } from '@/base/ScreenProps';
import { _navigator, NavigationService } from '@/navigation/NavigationService';

const registrationRoutes: readonly string[] = [
  'CompanySearch',
  'KYCLegalEntityCard',
  'BankSearch',
  'BankCard',
  'ContactsCard',
] satisfies RouteName[];

let sending: Promise<boolean> | undefined;

/** Sends a company's data. Who goes back meanwhile and presses again waits for the same answer. */
export function submitCompany(application: CompanyApplication): Promise<boolean> {
  sending ??= send(application).finally(() => {
    sending = undefined;
  });
  return sending;
}

async function send(application: CompanyApplication) {
  const answer = await addOrgInfo(application);
  const isAccepted = (isGoodAnswer(answer) && answer.status === 'ok') || (await hasArrived());
  // Whichever of its forms the customer looks at by now: there is nothing left to fill in.
  if (isAccepted && registrationRoutes.includes(_navigator.getCurrentRoute()?.name ?? ''))
    NavigationService.resetRoot('LegalEntityPaymentWait');
  return isAccepted;
}

/** The answer may be lost of data that has arrived, now or at an earlier press: then the service knows the company. */
async function hasArrived() {
  const profile = await getUserProfile();
  return isGoodAnswer(profile) && isCompanyAwaited(profile);
}
