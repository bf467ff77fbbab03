/*
 * Sends the two profile requests and gives back their content, or undefined when there is nothing
 * usable. Both loaders go through one function that absorbs failures, so callers test the result
 * instead of catching errors. The answer's shape is only asserted by type, not checked at run
 * time.
 */
import { fetchAPIRef } from '@packages/request';
import type { FetchAPIData } from '@packages/request';

import type { CustomerProfileRecord } from './customerSlice';
import { getCustomerProfile, getProfile } from './requests';
import type { UserSliceState } from './userSlice';

/** An error page has a body too, so only a good status makes it a record. Failures give nothing. */
async function load<Data>(request: FetchAPIData): Promise<Data | undefined> {
  try {
    // With no request function set, the optional call yields undefined, which counts as a failure
    // below.
    const answer = await fetchAPIRef?.(request);
    const isGood = answer && 'data' in answer && (answer.statusCode === 200 || answer.statusCode === 201);
    return isGood ? (answer.data as Data) : undefined;
  } catch {
    return undefined; // the request package has logged it
  }
}

export const getCustomer = () => load<Partial<CustomerProfileRecord>>(getCustomerProfile());

type ClientProfile = {
  first_name?: string;
  last_name?: string;
  middle_name?: string;
  phone_number?: string;
  email?: string;
  status?: number;
};

export async function getUserProfile(): Promise<UserSliceState | undefined> {
  const profile = await load<ClientProfile>(getProfile());
  // A good status without a phone number, or with an empty one, also counts as no profile.
  if (!profile?.phone_number) return undefined;
  return {
    firstName: profile.first_name,
    secondName: profile.last_name,
    middleName: profile.middle_name,
    phoneNumber: profile.phone_number,
    email: profile.email,
    userStatus: profile.status,
  };
}
