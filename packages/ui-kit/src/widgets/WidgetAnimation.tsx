import { StyleSheet, View } from 'react-native';

import { Video } from '@platform/Video';

type WidgetAnimationProps = { source: string | number; testID?: string };

/** Moves behind the content of a widget, over the whole of it. */
export const WidgetAnimation = ({ source, testID }: WidgetAnimationProps) => (
  <View testID={testID} style={StyleSheet.absoluteFill}>
    <Video kind="clip" source={source} style={StyleSheet.absoluteFill} />
  </View>
);
