/*
 * Wraps a component so that the result of `useCustomer` reaches it as a prop.
 */
import type { ComponentType } from 'react';

import { useCustomer } from '@packages/customer-profile';

export type CustomerProfileProps = { customerProfile: ReturnType<typeof useCustomer> };

/** @public Hands a screen the customer's record. */
export function withCustomerProfile<Props extends object>(
  Component: ComponentType<Props & CustomerProfileProps>,
) {
  return function WithCustomerProfile(props: Props) {
    const customerProfile = useCustomer();
    // The caller's props come last, so a `customerProfile` among them wins over the hook's.
    return <Component customerProfile={customerProfile} {...props} />;
  };
}
