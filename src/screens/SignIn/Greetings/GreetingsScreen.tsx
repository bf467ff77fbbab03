/*
 * Shows the greetings film and its buttons inside `HandleScreenError`.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { VideoGreetings } from './VideoGreetings';

export const GreetingsScreen = () => (
  <HandleScreenError>
    <VideoGreetings />
  </HandleScreenError>
);
