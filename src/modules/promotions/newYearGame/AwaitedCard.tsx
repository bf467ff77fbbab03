import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';

import { CLOSE_TO_CAR } from './cardSizes';
import { useCardSize } from './useCardSize';

/** Keeps the place of the game's card, so that nothing under it moves when it comes. */
export function AwaitedCard({ ident }: { ident: string }) {
  const size = useCardSize(ident);
  return size ? <View style={[styles.card, size]} /> : null;
}

const styles = StyleSheet.create({
  card: {
    ...CLOSE_TO_CAR,
    borderWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
});
