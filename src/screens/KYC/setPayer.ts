import { setProfileType } from '@/api/client';
import type { UserProfile } from '@/api/client';
import { isCompanyAccepted, isCompanyAwaited } from '@/base/accounts';
import { PAYMENT_METHOD } from '@/base/payments';
import { setPaymentMethod } from '@/store/profile/profileSlice';
import type { AppDispatch } from '@/store/RootState';

/** Who pays for the rents to come. The last step of either registration tells the service as well. */
export const setPayer = (payer: 'person' | 'company') => (dispatch: AppDispatch) => {
  const isPerson = payer === 'person';
  dispatch(setPaymentMethod(isPerson ? PAYMENT_METHOD.NATURAL_PERSON : PAYMENT_METHOD.LEGAL_ENTITY));
  void setProfileType(isPerson ? 'person' : 'org');
};

/** Whoever has only looked at a company's registration remains the person they are. */
export const remainPerson = (profile: Partial<UserProfile>) => (dispatch: AppDispatch) => {
  if (!isCompanyAwaited(profile) && !isCompanyAccepted(profile)) dispatch(setPayer('person'));
};
