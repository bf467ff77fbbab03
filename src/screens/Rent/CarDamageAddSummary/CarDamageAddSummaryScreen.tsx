/*
 * Puts the placeholder named CarDamageAddSummary inside HandleScreenError, without state or props
 * of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CarDamageAddSummaryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CarDamageAddSummary" />
    </HandleScreenError>
  );
}
