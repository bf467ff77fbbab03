import ChevronLeft from 'lucide-react-native/icons/chevron-left';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles } from '@/base/look/styles';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Icon } from '@/shared/Icon';
import { Touchable } from '@/shared/buttons/Touchable';

type NavBackBtnProps = {
  onPress: () => void;
  iconStyle?: 'black' | 'white';
};

/** The header's way back. */
export function NavBackBtn({ onPress, iconStyle = 'black' }: NavBackBtnProps) {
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

const touchArea = {
  top: scaleVertical(10),
  bottom: scaleVertical(10),
  left: scaleHorizontal(20),
  right: scaleHorizontal(30),
};
