import { StyleSheet } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

import { scale } from './scale';

type AnyStyle = ViewStyle & TextStyle & ImageStyle;

const HORIZONTAL = new Set([
  'width',
  'marginHorizontal',
  'marginLeft',
  'marginRight',
  'paddingHorizontal',
  'paddingLeft',
  'paddingRight',
  'fontSize',
]);
const VERTICAL = new Set([
  'height',
  'marginVertical',
  'marginTop',
  'marginBottom',
  'paddingVertical',
  'paddingTop',
  'paddingBottom',
  'minHeight',
]);

/**
 * A style sheet whose numbers are scaled. A style with "circle" in its name stays as written, and so does
 * a property with "_u" in front of its name.
 */
export function createStyle<Name extends string>(
  sheet: Record<Name, Record<string, unknown>>,
): Record<Name, AnyStyle> {
  const scaled = Object.entries<Record<string, unknown>>(sheet).map(([name, style]) => [
    name,
    name.includes('circle') ? style : Object.fromEntries(Object.entries(style).map(scaleProperty)),
  ]);
  const styles: Record<Name, AnyStyle> = Object.fromEntries(scaled);
  return StyleSheet.create(styles);
}

function scaleProperty([name, value]: [string, unknown]): [string, unknown] {
  if (typeof value !== 'number') return [name, value];
  if (HORIZONTAL.has(name)) return [name, scale(value, 'width')];
  if (VERTICAL.has(name)) return [name, scale(value, 'height')];
  return [name.includes('_u') ? name.slice(2) : name, value];
}
