import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { Card } from '@/shared/cards/Card';
import { scaleHorizontal } from '@packages/scaling';

type OfferCardProps = {
  /** Keep it `LINK_WIDTH` short of the right edge. */
  children: ReactNode;
  /** A second button, in the upper right corner. */
  link?: ReactNode;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** All of it is one button. The link lies beside that button, not in it, as screen readers want it. */
export const OfferCard = ({ children, link, style, ...rest }: OfferCardProps) => (
  <View>
    <Card {...rest} style={[styles.card, style]}>
      {children}
    </Card>
    {link && <View style={styles.link}>{link}</View>}
  </View>
);

/** What the first line leaves free. */
export const LINK_WIDTH = scaleHorizontal(92);

const styles = StyleSheet.create({
  card: { borderRadius: scaleHorizontal(6) },
  link: { position: 'absolute', top: 0, right: 0 },
});
