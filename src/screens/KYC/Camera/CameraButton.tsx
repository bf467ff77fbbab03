/*
 * Draws one round camera control from an icon, a label and a few look flags. It keeps no state:
 * `pending` comes from the parent, and while it is true the press is disabled, the control is
 * marked busy and a spinner replaces the icon. The label is passed on for accessibility with or
 * without a caption, so a button that shows only an icon still has a name.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleVertical } from '@packages/scaling';

type CameraButtonProps = {
  icon: LucideIcon;
  /** For screen readers, and under the button when it `hasCaption`. */
  label: string;
  hasCaption?: boolean;
  /**
   * Grows the circle from 48 to 72 and the icon from 24 to 32.
   */
  isLarge?: boolean;
  /** The blue one. */
  isNext?: boolean;
  pending: boolean;
  onPress?: () => void;
};

/** A round button. While the camera is busy, it shows a spinner. */
export function CameraButton({
  icon,
  label,
  hasCaption,
  isLarge,
  isNext,
  pending,
  onPress,
}: CameraButtonProps) {
  // Shared by the icon and the spinner, so the contrast with the circle stays the same while busy.
  const color = isNext ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK;
  return (
    <Touchable accessibilityLabel={label} aria-busy={pending} disabled={pending} onPress={onPress}>
      <View style={[styles.circle, isLarge && styles.large, isNext && styles.next]}>
        {pending ? (
          <AppActivityIndicator size={isLarge ? 'large' : 'small'} color={color} />
        ) : (
          <Icon of={icon} size={isLarge ? 32 : 24} color={color} />
        )}
      </View>
      {hasCaption && (
        <TextVelmora size={14} lineHeight={20} position="center" style={styles.caption}>
          {label}
        </TextVelmora>
      )}
    </Touchable>
  );
}

/**
 * `large` and `next` follow `circle` in the style array, so they override its size and its
 * background.
 */
const styles = StyleSheet.create({
  circle: {
    ...scaleCircle(48),
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  large: scaleCircle(72),
  next: { backgroundColor: APP_COLORS.BLUE_SKY },
  caption: { marginTop: scaleVertical(4) },
});
