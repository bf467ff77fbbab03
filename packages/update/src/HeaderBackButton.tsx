import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { ImageStyle, StyleProp } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import type { PictureSource } from '@packages/ui-kit/findPicture';
import { ImageCashed } from '@packages/ui-kit/ImageCashed';
import { useCoverBackKey } from '@packages/ui-kit/layers/useCoverBackKey';

export type HeaderBackButtonProps = {
  /** The phone's back key does the same. */
  onPressBack?: () => void;
  /** In place of the arrow. */
  backImage?: PictureSource;
  backImageStyle?: StyleProp<ImageStyle>;
};

export function HeaderBackButton({ onPressBack, backImage, backImageStyle }: HeaderBackButtonProps) {
  const { text } = useLocale('back');
  useCoverBackKey(() => onPressBack?.());
  return (
    <TouchableOpacity
      activeOpacity={0.5}
      accessibilityRole="button"
      accessibilityLabel={text ?? undefined}
      hitSlop={12}
      onPress={onPressBack}
    >
      {backImage ? (
        <ImageCashed source={backImage} style={[styles.image, backImageStyle]} />
      ) : (
        <ChevronLeft {...arrow} />
      )}
    </TouchableOpacity>
  );
}

const arrow = { size: scaleHorizontal(22), strokeWidth: 1.75 };

const styles = StyleSheet.create({ image: { width: 22, height: 22 } });
