import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { TextField } from '@/shared/fields/TextField';
import type { TextFieldProps } from '@/shared/fields/TextField';
import { scaleFontSize, scaleVertical } from '@packages/scaling';

type LineFieldProps = Omit<TextFieldProps, 'label' | 'error'> & {
  /** The page says elsewhere what is wrong with the input. */
  isRefused?: boolean;
};

/** The one field of a page: large centred digits over a thin line. */
export const LineField = ({ isRefused, style, ...rest }: LineFieldProps) => (
  <TextField
    returnKeyType="done"
    placeholderTextColor={APP_COLORS.LIGHT_GRAY}
    {...rest}
    style={[styles.field, isRefused && styles.refused, style]}
  />
);

const styles = StyleSheet.create({
  field: {
    ...velmoraTextFont.VelmoraSansHeadMedium,
    marginTop: scaleVertical(8),
    paddingHorizontal: 0,
    borderWidth: 0,
    borderBottomWidth: 1,
    borderRadius: 0,
    fontSize: scaleFontSize(28),
    textAlign: 'center',
  },
  refused: { borderColor: APP_COLORS.GUARDSMAN_RED },
});
