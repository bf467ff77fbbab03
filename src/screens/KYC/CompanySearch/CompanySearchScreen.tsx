/*
 * Shows a placeholder under the name `CompanySearch`, inside the screen's error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CompanySearchScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CompanySearch" />
    </HandleScreenError>
  );
}
