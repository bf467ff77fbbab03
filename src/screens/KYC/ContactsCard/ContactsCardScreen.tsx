import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ContactsCardScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ContactsCard" />
    </HandleScreenError>
  );
}
