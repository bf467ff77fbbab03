import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { scaleVertical } from '@packages/scaling';

/** The place of a drawing in a sheet that is as high as its content: smaller on a low phone. */
export const DeletionPicture = ({ children }: { children: ReactNode }) => (
  <View style={styles.picture}>{children}</View>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: scaleVertical(160), height: scaleVertical(160) },
});
