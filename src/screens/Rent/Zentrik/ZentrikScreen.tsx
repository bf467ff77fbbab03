/*
 * Shows a placeholder under the name "Zentrik", wrapped in `HandleScreenError`.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ZentrikScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Zentrik" />
    </HandleScreenError>
  );
}
