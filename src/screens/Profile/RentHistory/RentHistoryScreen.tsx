import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentHistoryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentHistory" />
    </HandleScreenError>
  );
}
