/*
 * Draws a chevron that calls `onPress`, and leaves the navigating to its owner.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles } from '@/base/look/styles';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type NavBackBtnProps = {
  onPress: () => void;
  /**
   * For `black` no colour is passed, and `Icon` falls back on its own.
   */
  iconStyle?: 'black' | 'white';
};

/** The header's way back. */
export function NavBackBtn({ onPress, iconStyle = 'black' }: NavBackBtnProps) {
  // A `null` text becomes `undefined` below, which leaves the label unset.
  const { text } = useLocale('back');

  return (
    <Touchable
      style={styles.backButton}
      hitSlop={touchArea}
      accessibilityLabel={text ?? undefined}
      onPress={onPress}
    >
      <Icon of={ChevronLeft} color={iconStyle === 'white' ? APP_COLORS.WHITE : undefined} />
    </Touchable>
  );
}

/**
 * Reaches further to the sides than up and down, and furthest to the right.
 */
const touchArea = {
  top: scaleHorizontal(10),
  bottom: scaleHorizontal(10),
  left: scaleHorizontal(20),
  right: scaleHorizontal(30),
};
