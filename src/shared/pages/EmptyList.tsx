import { memo } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleHorizontal } from '@packages/scaling';

import { TextVelmora } from '@/shared/texts/TextVelmora';

type EmptyListProps = {
  /** A drawing that fills the box it stands in. */
  image?: ReactNode;
  text: string;
};

/** Stands where a list has nothing to show. */
export const EmptyList = memo(function EmptyList({ image, text }: EmptyListProps) {
  return (
    <View style={styles.column}>
      {image && <View style={styles.image}>{image}</View>}
      <TextVelmora size={18} color="#aaaaaa" position="center" style={styles.text}>
        {text}
      </TextVelmora>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { height: '70%', alignItems: 'center', justifyContent: 'center' },
  image: { width: 61, height: 64 },
  text: { maxWidth: scaleHorizontal(280), marginTop: 15 },
});
