/*
 * Shows a placeholder under the name Delivery, wrapped in the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DeliveryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Delivery" />
    </HandleScreenError>
  );
}
