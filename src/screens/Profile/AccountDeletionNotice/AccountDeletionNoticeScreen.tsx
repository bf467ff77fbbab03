/*
 * Puts the placeholder for the AccountDeletionNotice screen, known by its name, inside the error
 * wrapper.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function AccountDeletionNoticeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="AccountDeletionNotice" />
    </HandleScreenError>
  );
}
