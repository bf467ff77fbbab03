import './mouseAsFinger';

import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { GestureViewer } from 'react-native-gesture-image-viewer';

type PhotoViewerProps = {
  /** Their addresses. */
  photos: string[];
  startIndex?: number;
  /** The customer pulled the photo down. Without it, a pull does nothing. */
  onClose?: () => void;
};

/** Photos on the whole screen, enlarged up to three times. Put it into a dialog, or let it fill a screen. */
export const PhotoViewer = ({ photos, startIndex = 0, onClose }: PhotoViewerProps) => (
  // Android's dialogs lie outside the application's own root for gestures.
  <GestureHandlerRootView style={styles.viewer}>
    <GestureViewer
      data={photos}
      initialIndex={startIndex}
      maxZoomScale={3}
      dismiss={{ enabled: Boolean(onClose) }}
      onDismiss={onClose}
      renderItem={(uri) => <Image source={{ uri }} style={styles.photo} contentFit="contain" />}
    />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ viewer: { flex: 1 }, photo: { width: '100%', height: '100%' } });
