import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type OfferFactProps = {
  icon: LucideIcon;
  /** A text; what decides in it is `<TextVelmora look="textStrong">`. */
  children: ReactNode;
};

/** One thing that belongs to the offered rent: its start, its length, the place. */
export const OfferFact = ({ icon, children }: OfferFactProps) => (
  <View style={styles.fact}>
    <Icon of={icon} size={20} />
    <TextVelmora look="text" style={styles.text}>
      {children}
    </TextVelmora>
  </View>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', gap: scaleHorizontal(8) },
  text: { flexShrink: 1 },
});
