import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';

/** Marks an answer of a poll. It takes no presses: the row around it does. */
export const SquareCheckbox = ({ isSelected }: { isSelected?: boolean }) => (
  <View style={[styles.square, isSelected && styles.selected]}>
    {isSelected && <Icon of={Check} size={12} color={APP_COLORS.WHITE} />}
  </View>
);

const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 2,
    backgroundColor: APP_COLORS.WHITE,
  },
  selected: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
