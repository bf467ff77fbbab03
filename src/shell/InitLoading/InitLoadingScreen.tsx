/*
 * Puts the loading view inside the screen error handler and adds nothing else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { InitLoading } from './InitLoading';

export function InitLoadingScreen() {
  return (
    <HandleScreenError>
      <InitLoading />
    </HandleScreenError>
  );
}
