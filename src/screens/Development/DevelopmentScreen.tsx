/*
 * Puts the `Development` page inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Development } from './Development';

export const DevelopmentScreen = () => (
  <HandleScreenError>
    <Development />
  </HandleScreenError>
);
