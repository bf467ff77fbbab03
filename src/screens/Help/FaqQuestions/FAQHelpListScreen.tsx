/*
 * Puts the placeholder named "FaqQuestions", unlike the component's own name, inside
 * HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function FAQHelpListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="FaqQuestions" />
    </HandleScreenError>
  );
}
