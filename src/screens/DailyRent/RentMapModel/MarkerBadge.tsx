/*
 * Draws a round badge whose content depends on its type: a number, 0 included, is set in white
 * bold text, and anything else is rendered as it comes. A count therefore has to be passed as a
 * number; as a string it would stand outside a text element, which React Native rejects.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

/** The blue disc of a marker, with a number or a sign on it. */
export const MarkerBadge = ({ children }: { children: ReactNode }) => (
  <View style={styles.disc}>
    {typeof children === 'number' ? (
      <TextVelmora
        font="VelmoraSansHeadBold"
        size={18}
        lineHeight={24}
        position="center"
        color={APP_COLORS.WHITE}
      >
        {children}
      </TextVelmora>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  disc: {
    ...scaleCircle(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scaleHorizontal(2),
    borderColor: APP_COLORS.WHITE,
    backgroundColor: APP_COLORS.VELMORA_BLUE,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)',
  },
});
