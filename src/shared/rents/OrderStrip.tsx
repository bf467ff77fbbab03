import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ServerPicture } from '@/shared/pictures/ServerPicture';
import { scaleHorizontal } from '@packages/scaling';

type OrderStripProps = {
  /** The path of the car's side view. Without it, the facts take the whole width. */
  picture?: string;
  /** What is ordered: `<Fact isInLine …>`, two to four. */
  children: ReactNode;
};

/** The chosen car and what has been chosen with it, on the way from the car to its payment. */
export const OrderStrip = ({ picture, children }: OrderStripProps) => (
  <View style={styles.strip}>
    {picture && <ServerPicture path={picture} width={scaleHorizontal(132)} style={styles.car} />}
    <View style={styles.facts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  // The picture has empty margins: the car itself begins at the page's edge.
  car: { marginLeft: scaleHorizontal(-14) },
  facts: { flex: 1, gap: scaleHorizontal(4) },
});
