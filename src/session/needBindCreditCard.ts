import type { UserProfile } from '@/api/client';

/** Nobody rents without a bound card. The backend writes "none" in several ways. */
export const needBindCreditCard = ({ ucsinfo }: Partial<UserProfile>) => !Object.keys(ucsinfo ?? {}).length;
