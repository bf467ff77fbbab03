import { StyleSheet, View } from 'react-native';
import type { TextInputProps } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { TextField } from './TextField';

type RowWithTitleAndDataProps = Pick<
  TextInputProps,
  'multiline' | 'onChangeText' | 'keyboardType' | 'maxLength' | 'autoCapitalize'
> & {
  title?: string;
  text?: string;
  /** The text can be changed. It changes only once the owner hands the new one back. */
  input?: boolean;
  onEndEditing?: () => void;
  error?: boolean;
};

/** A titled line of a form, to read or to fill in. What is wrong with it, `ErrorComment` says under it. */
export function RowWithTitleAndData({
  title,
  text,
  input = false,
  onEndEditing,
  error = false,
  ...field
}: RowWithTitleAndDataProps) {
  const color = error ? APP_COLORS.DARK_RED : APP_COLORS.MAIN_DARK;
  return (
    <View style={styles.row}>
      <TextVelmora look="secondLine" font="VelmoraSansTextBold" color={color}>
        {title}
      </TextVelmora>
      {input ? (
        <TextField
          {...field}
          accessibilityLabel={title}
          autoCorrect
          value={text}
          // In a browser the field's own `onEndEditing` never comes.
          onBlur={onEndEditing}
          style={[styles.field, field.multiline && styles.tall, { color }, error && { borderColor: color }]}
        />
      ) : (
        <TextVelmora look="text" style={styles.text}>
          {text}
        </TextVelmora>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingTop: scaleHorizontal(12) },
  field: {
    height: scaleHorizontal(40),
    paddingHorizontal: 0,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
  },
  tall: { height: 'auto', minHeight: scaleHorizontal(40), paddingVertical: scaleHorizontal(8) },
  text: {
    minHeight: scaleHorizontal(40),
    paddingVertical: scaleHorizontal(8),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
  },
});
