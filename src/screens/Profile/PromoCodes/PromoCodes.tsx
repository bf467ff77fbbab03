import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';

import { Coupon } from './Coupon';

/** The service gives out no promo codes yet. */
export const PromoCodes = () => (
  <Page>
    <EmptyList image={<Coupon />} locale="dont_have_promo_codes" />
  </Page>
);
