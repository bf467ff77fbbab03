import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function GreetingsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Greetings" />
    </HandleScreenError>
  );
}
