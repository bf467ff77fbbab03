/*
 * Puts an `AnimatedButton` with a line on top at the bottom of the screen, together with an empty
 * view of the same height. The button is positioned absolutely and takes up no room, so without
 * that view it would cover the end of the calendar.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AnimatedButton } from '@/shared/buttons/AnimatedButton';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type ContinueBarProps = {
  locale: LocaleKey;
  /** What it takes has been chosen: the button slides in. */
  isShown: boolean;
  pending?: boolean;
  onPress: () => void;
};

/** The next step, below a calendar that ends above it. */
export function ContinueBar({ locale, isShown, pending, onPress }: ContinueBarProps) {
  const { getLocale } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // The 58 is the button's 42 plus 8 of padding above and below; change them together. The lower
  // inset is added to both.
  return (
    <>
      {isShown && <View style={{ height: scaleHorizontal(58) + bottom }} />}
      <AnimatedButton
        text={getLocale(locale)}
        isShowButton={isShown}
        pending={pending}
        containerStyle={line}
        handleButtonClick={onPress}
      />
    </>
  );
}

const line = { borderTopWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_PINK };
