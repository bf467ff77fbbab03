/*
 * Wraps the AuthError page in HandleScreenError; it takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { AuthError } from './AuthError';

export function AuthErrorScreen() {
  return (
    <HandleScreenError>
      <AuthError />
    </HandleScreenError>
  );
}
