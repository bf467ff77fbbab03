import CircleX from 'lucide-react-native/icons/circle-x';
import { useRef } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import ReanimatedSwipeable from 'react-native-gesture-handler/ReanimatedSwipeable';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type DriverRowProps = {
  /** The driver's. */
  name: string;
  children: ReactNode;
  onOpened: (row: SwipeableMethods | null) => void;
  onDelete: () => void;
};

/** A press, or a swipe to the left, uncovers the way to take the driver off the rent. */
export function DriverRow({ name, children, onOpened, onDelete }: DriverRowProps) {
  const { text: label } = useLocale('delete');
  const row = useRef<SwipeableMethods>(null);
  return (
    <ReanimatedSwipeable
      ref={row}
      overshootRight={false}
      containerStyle={styles.row}
      onSwipeableWillOpen={() => onOpened(row.current)}
      renderRightActions={() => (
        <Touchable accessibilityLabel={`${label}: ${name}`} style={styles.action} onPress={onDelete}>
          <Icon of={CircleX} color={APP_COLORS.GUARDSMAN_RED} />
          <TextVelmora look="caption" locale="delete" color={APP_COLORS.GUARDSMAN_RED} />
        </Touchable>
      )}
    >
      {/* While the row is open, its next press closes it and doesn't arrive here. */}
      <Touchable onPress={() => row.current?.openRight()}>{children}</Touchable>
    </ReanimatedSwipeable>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'visible' }, // for the card's shadow
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleHorizontal(4),
    width: scaleHorizontal(72),
  },
});
