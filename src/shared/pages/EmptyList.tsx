import { memo } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LittleCar } from '@/shared/pictures/LittleCar';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type EmptyListProps = {
  /** A drawing that fills the box it stands in; a car when absent. */
  image?: ReactNode;
  /** The key of what is said under it. */
  locale?: LocaleKey;
  /** A ready text instead. */
  text?: string;
};

/** Stands where a list has nothing to show. */
export const EmptyList = memo(function EmptyList({ image = <LittleCar />, locale, text }: EmptyListProps) {
  return (
    <View style={styles.column}>
      <View style={styles.image}>{image}</View>
      <TextVelmora locale={locale} size={18} color="#aaaaaa" position="center" style={styles.text}>
        {text}
      </TextVelmora>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { height: '70%', alignItems: 'center', justifyContent: 'center' },
  image: { width: scaleHorizontal(61), height: scaleHorizontal(64) },
  text: { maxWidth: scaleHorizontal(280), marginTop: scaleHorizontal(16) },
});
