import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCFail } from './KYCFail';

export const KYCFailScreen = () => (
  <HandleScreenError>
    <KYCFail />
  </HandleScreenError>
);
