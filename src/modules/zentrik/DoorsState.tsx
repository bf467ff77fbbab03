import { APP_NEW_COLORS } from '@/base/look/newerPalettes';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { useSensorsData } from './useSensorsData';

/** Says whether the car is open, and live says it again when that changes. Empty while nobody knows. */
export function DoorsState({ isLive }: { isLive: boolean }) {
  const { isDoorsOpen } = useSensorsData();
  const known = isDoorsOpen ? 'doors_are_open' : 'doors_are_closed';
  return (
    <TextVelmora
      look="text"
      color={APP_NEW_COLORS.MAIN_BLUE}
      position="center"
      aria-live={isLive ? 'polite' : undefined}
      locale={isDoorsOpen === undefined ? undefined : known}
    />
  );
}
