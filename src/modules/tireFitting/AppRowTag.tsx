/*
 * Draws one short text in a rounded box, dark on white as a tag or white on blue as a status.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type AppRowTagProps = {
  value: string;
  /** A "status" is blue. */
  type?: 'tag' | 'status';
};

/** A value of an appointment. A long one wraps. */
export const AppRowTag = ({ value, type = 'tag' }: AppRowTagProps) => (
  <View style={[styles.tag, type === 'status' && styles.status]}>
    <TextVelmora
      look="secondLine"
      font="VelmoraSansTextMedium"
      color={type === 'status' ? APP_COLORS.WHITE : APP_COLORS.TEXT_DARK_GRAY_2}
    >
      {value}
    </TextVelmora>
  </View>
);

/**
 * `flexShrink` lets the box give way to its neighbours in a row, so long text can wrap. `status`
 * comes after `tag` in the style array, and its background therefore replaces the white one.
 */
const styles = StyleSheet.create({
  tag: {
    flexShrink: 1,
    paddingHorizontal: scaleHorizontal(10),
    paddingVertical: scaleHorizontal(4),
    borderRadius: scaleHorizontal(16),
    backgroundColor: APP_COLORS.WHITE,
  },
  status: { backgroundColor: APP_COLORS.BLUE_SKY },
});
