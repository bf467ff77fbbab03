/*
 * Fills its parent with a half-dark layer that holds a picture and, under it, a button to close.
 * It keeps no state: the owner removes it when `onButtonPress` is called.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StepButton } from '@/shared/buttons/StepButton';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';

type ImageFullSizeProps = {
  /** Its address, on a server or on the phone. */
  image: string;
  onButtonPress: () => void;
};

/** A photo as large as the window allows. */
export function ImageFullSize({ image, onButtonPress }: ImageFullSizeProps) {
  // The insets are added to the page padding, so the picture and the button keep clear of the
  // system bars.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.layer, { paddingTop: top + PAGE_PADDING, paddingBottom: bottom + PAGE_PADDING }]}>
      <CustomFastImage source={{ uri: image }} style={styles.image} />
      <StepButton locale="close" style={styles.button} onPress={onButtonPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, gap: PAGE_PADDING, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  image: { flex: 1 },
  button: { marginHorizontal: PAGE_PADDING },
});
