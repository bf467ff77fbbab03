/*
 * Draws a picture and a title side by side with a text beneath them, leaving out each part whose
 * value is falsy. The row's own styles are built from the palette, and the caller's styles are
 * laid over them after a pass through useStylesMapping.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

import { APP_COLORS } from './APP_COLORS';
import type { PictureSource } from './findPicture';
import { ImageCashed } from './ImageCashed';
import { RegularText } from './RegularText';
import { scaleFontSizeUIKit, scaleHorizontalUIKit, scaleVerticalUIKit } from './scaling';
import { useStylesMapping } from './useStylesMapping';

/**
 * Only these two colours are read, so a caller may pass a small record instead of the whole
 * palette.
 */
type RowColors = Pick<typeof APP_COLORS, 'TITLE' | 'REGULAR_LIGHT_TEXT'>;

/** The numbers in its styles are scaled. */
type RowInformationProps = {
  colors?: RowColors;
  image?: PictureSource;
  title?: string;
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * The default palette is one constant object, so the memo holds between renders. A palette written
 * inline is a new object each time and rebuilds the styles.
 */
export function RowInformation({
  colors = APP_COLORS,
  image,
  title,
  text,
  containerStyle,
  imageStyle,
  titleStyle,
  textStyle,
}: RowInformationProps) {
  // Rows stand in lists, and few of them ever change their palette.
  const styles = useMemo(() => getStyle(colors), [colors]);
  // The four hooks run even for parts that are not drawn: hooks must be called in the same order
  // on every render, so they cannot move into the conditions below.
  const mappedContainer = useStylesMapping(containerStyle);
  const mappedImage = useStylesMapping(imageStyle);
  const mappedTitle = useStylesMapping(titleStyle);
  const mappedText = useStylesMapping(textStyle);
  return (
    <View style={[styles.row, mappedContainer]}>
      <View style={styles.firstLine}>
        {!!image && <ImageCashed source={image} resizeMode="stretch" style={[styles.image, mappedImage]} />}
        {!!title && <RegularText innerStyle={[styles.title, mappedTitle]}>{title}</RegularText>}
      </View>
      {!!text && <RegularText innerStyle={[styles.text, mappedText]}>{text}</RegularText>}
    </View>
  );
}

/**
 * One vertical scale serves both width and height, which keeps the picture square on any window.
 */
const IMAGE_SIDE = scaleVerticalUIKit(32);
/**
 * Lines the text up with the title: the picture's side plus the same 12 units that the picture has
 * as its right margin. It is a constant, so the indent stays when there is no picture or
 * imageStyle changes its width.
 */
const TEXT_INDENT = IMAGE_SIDE + scaleHorizontalUIKit(12);

/**
 * The font sizes are scaled here and reach RegularText by innerStyle, which it does not scale;
 * fontSizeScaled would scale them a second time.
 */
const getStyle = ({ TITLE, REGULAR_LIGHT_TEXT }: RowColors) =>
  StyleSheet.create({
    row: { marginTop: scaleVerticalUIKit(20) },
    firstLine: { flexDirection: 'row', alignItems: 'center' },
    image: { width: IMAGE_SIDE, height: IMAGE_SIDE, marginRight: scaleHorizontalUIKit(12) },
    title: {
      flexShrink: 1,
      fontSize: scaleFontSizeUIKit(18),
      lineHeight: scaleFontSizeUIKit(24),
      fontWeight: '400',
      color: TITLE,
    },
    text: {
      marginTop: scaleVerticalUIKit(10),
      marginLeft: TEXT_INDENT,
      fontSize: scaleFontSizeUIKit(14),
      lineHeight: scaleFontSizeUIKit(18),
      color: REGULAR_LIGHT_TEXT,
    },
  });
