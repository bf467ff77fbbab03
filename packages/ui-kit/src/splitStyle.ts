import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

const PLACE =
  /^(margin.*|inset.*|flex|flex(Grow|Shrink|Basis)|alignSelf|aspectRatio|position|top|right|bottom|left|start|end|zIndex|width|height|(min|max)(Width|Height))$/;

/** What a style says about an element's place among its neighbours, and what about its look. */
export function splitStyle(style: StyleProp<ViewStyle>): { place: ViewStyle; look: ViewStyle } {
  const properties = Object.entries(StyleSheet.flatten(style) ?? {});
  return {
    place: Object.fromEntries(properties.filter(([name]) => PLACE.test(name))),
    look: Object.fromEntries(properties.filter(([name]) => !PLACE.test(name))),
  };
}
