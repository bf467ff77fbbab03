/*
 * Draws a caption over a tinted box that holds plain text and a lock icon. It keeps no state and
 * has no press handler, so what it shows changes only when its owner renders it with new props.
 */
import Lock from 'lucide-react-native/icons/lock';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type LockedFieldProps = {
  /** The key of its name. */
  label?: LocaleKey;
  /** A ready name instead. */
  labelText?: string;
  /**
   * A plain string, held to two lines by `numberOfLines`.
   */
  children: string;
};

/** Stands among the fields, and shows what can't be changed there. */
export const LockedField = ({ label, labelText, children }: LockedFieldProps) => (
  <View style={styles.field}>
    <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3} locale={label}>
      {labelText}
    </TextVelmora>
    <View style={styles.box}>
      <TextVelmora look="text" numberOfLines={2} style={styles.text}>
        {children}
      </TextVelmora>
      <Icon of={Lock} size={16} color={APP_COLORS.GREY} />
    </View>
  </View>
);

/**
 * `box` sets a least height and not a fixed one, so a second line makes it grow. `text` takes the
 * width that is left, which keeps the lock at the right edge.
 */
const styles = StyleSheet.create({
  field: { gap: scaleHorizontal(4) },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    minHeight: scaleHorizontal(48),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleHorizontal(12),
    borderRadius: 8,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  text: { flex: 1 },
});
