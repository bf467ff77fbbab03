/*
 * Renders the placeholder under the name RecalculationDetails within HandleScreenError and reads
 * no route params.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RecalculationDetailsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RecalculationDetails" />
    </HandleScreenError>
  );
}
