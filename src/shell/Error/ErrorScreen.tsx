/*
 * Puts a boundary round the error page, which may itself fail.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Error } from './Error';

export function ErrorScreen() {
  return (
    <HandleScreenError>
      <Error />
    </HandleScreenError>
  );
}
