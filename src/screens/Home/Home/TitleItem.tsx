/*
 * Draws a TextVelmora with the `pageTitle` look and its own margins. The caller's `style` comes
 * later and wins, and other props may replace the look.
 */
import { StyleSheet } from 'react-native';

import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { TextVelmoraProps } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/** The heading of a block of the home screen. */
export const TitleItem = ({ style, ...rest }: TextVelmoraProps) => (
  <TextVelmora look="pageTitle" style={[styles.title, style]} {...rest} />
);

const styles = StyleSheet.create({
  title: { marginTop: scaleHorizontal(8), marginBottom: scaleHorizontal(16) },
});
