/*
 * Shows a centred envelope for an empty list, with no visible text.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Envelope } from './Envelope';

export function NoMessages() {
  // The picture alone says nothing to a screen reader, so the word for messages followed by ": 0"
  // becomes its label.
  const { text } = useLocale('messages');
  return (
    <View style={styles.page}>
      <View role="img" aria-label={`${text}: 0`} style={styles.picture}>
        <Envelope />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: scaleVertical(64),
  },
  picture: { width: scaleHorizontal(96), height: scaleHorizontal(96) },
});
