import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function AgreementScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Agreement" />
    </HandleScreenError>
  );
}
