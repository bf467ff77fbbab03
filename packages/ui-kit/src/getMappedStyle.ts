/*
 * Flattens a style and passes its entries one by one through `scaleProperty`, which picks the
 * scaler by the property's name: vertical, horizontal, font size or line height. The entries that
 * come back form a new object, so the style that was handed in is not changed.
 */
import { StyleSheet } from 'react-native';

import {
  scaleFontSizeUIKit,
  scaleHorizontalUIKit,
  scaleLineHeightUIKit,
  scaleVerticalUIKit,
} from './scaling';

const VERTICAL = new Set([
  'minHeight',
  'height',
  'maxHeight',
  'marginTop',
  'marginVertical',
  'marginBottom',
  'paddingTop',
  'paddingVertical',
  'paddingBottom',
  'top',
  'bottom',
]);
const HORIZONTAL = new Set([
  'minWidth',
  'width',
  'maxWidth',
  'marginLeft',
  'marginHorizontal',
  'marginRight',
  'paddingLeft',
  'paddingHorizontal',
  'paddingRight',
  'left',
  'right',
]);

/** A copy of the style with its sizes scaled. What belongs to no axis (`margin`, `borderRadius` …) stays. */
export function getMappedStyle<Style>(style = {} as Style): Style {
  // Null, false and the like come back as they are. An omitted style becomes an empty object
  // through the default.
  if (!style || typeof style !== 'object') return style;
  const properties = Object.entries(StyleSheet.flatten(style as object) ?? {});
  return Object.fromEntries(properties.map(scaleProperty)) as Style;
}

function scaleProperty([name, value]: [string, unknown]): [string, unknown] {
  // Values such as '50%' or 'auto' pass through untouched.
  if (typeof value !== 'number') return [name, value];
  if (VERTICAL.has(name)) return [name, scaleVerticalUIKit(value)];
  if (HORIZONTAL.has(name)) return [name, scaleHorizontalUIKit(value)];
  if (name === 'fontSize') return [name, scaleFontSizeUIKit(value)];
  if (name === 'lineHeight') return [name, scaleLineHeightUIKit(value)];
  return [name, value];
}
