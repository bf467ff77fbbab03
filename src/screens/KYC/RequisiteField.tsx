import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorComment } from '@/shared/fields/ErrorComment';
import { RowWithTitleAndData } from '@/shared/fields/RowWithTitleAndData';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type RequisiteFieldProps = Omit<ComponentProps<typeof RowWithTitleAndData>, 'title' | 'input' | 'error'> & {
  title: LocaleKey;
  /** What is wrong with it, as a ready text. */
  error?: string;
};

/** A field of a company's forms, with its mistake under it. */
export function RequisiteField({ title, error, ...row }: RequisiteFieldProps) {
  const { getLocale } = useLocale();
  return (
    <View style={styles.field}>
      <RowWithTitleAndData {...row} input title={getLocale(title)} error={Boolean(error)} />
      {error && <ErrorComment comment={error} />}
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: scaleHorizontal(4) } });
