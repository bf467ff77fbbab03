import House from 'lucide-react-native/icons/house';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles } from '@/base/look/styles';
import { dropOrderAndGoHome } from '@/navigation/dropOrderAndGoHome';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';

type NavHomeProps = {
  /** On the dark header of a promotion's car. */
  isPromotionCar?: boolean;
  /** Takes the place of going home at once. */
  onPress?: () => void;
};

/** The header's way home. It drops the order being built. */
export function NavHome({ isPromotionCar = false, onPress }: NavHomeProps) {
  const dispatch = useAppDispatch();
  const { text } = useLocale('to_the_main');

  return (
    <Touchable
      style={styles.rightButton}
      hitSlop={{ top: 10, bottom: 10, left: 20 }}
      accessibilityLabel={text ?? undefined}
      onPress={onPress ?? (() => dispatch(dropOrderAndGoHome()))}
    >
      <Icon of={House} size={22} color={isPromotionCar ? APP_COLORS.WHITE : undefined} />
    </Touchable>
  );
}
