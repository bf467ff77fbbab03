/*
 * Puts the placeholder named CarDamageAddType inside HandleScreenError, without state or props of
 * its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CarDamageAddTypeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CarDamageAddType" />
    </HandleScreenError>
  );
}
