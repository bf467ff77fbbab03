/*
 * Puts the placeholder named CarDamageAddCategories inside HandleScreenError, with no props or
 * state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CarDamageAddCategoriesScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CarDamageAddCategories" />
    </HandleScreenError>
  );
}
