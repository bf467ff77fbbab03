import { HandleScreenError } from '@/shared/HandleScreenError';

import { KYCEmail } from './KYCEmail';

export const KYCEmailScreen = () => (
  <HandleScreenError>
    <KYCEmail />
  </HandleScreenError>
);
