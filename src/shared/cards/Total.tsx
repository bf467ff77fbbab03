import { StyleSheet, View } from 'react-native';

import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { Quiet } from './Quiet';

type TotalProps = {
  /** The key of its name. */
  label?: LocaleKey;
  /** In rubles. */
  sum: number | string;
  /** The key of what it pays for: "/ month". */
  per?: LocaleKey;
  /** How the sum comes about: "5 × 4 380 =". */
  children?: string;
  /** It is paid by the button under it: larger, and on the quiet surface. */
  isPaidNow?: boolean;
};

/** What it comes to. It stands directly above its button, in the page's `bottom`. */
export function Total({ label = 'total', sum, per, children, isPaidNow = false }: TotalProps) {
  const line = (
    <View style={styles.line}>
      <TextVelmora look="text" locale={label} style={styles.label} />
      {children && <TextVelmora look="secondLine">{children}</TextVelmora>}
      <Price sum={sum} per={per} look={isPaidNow ? 'bannerTitle' : 'price'} />
    </View>
  );
  return isPaidNow ? <Quiet style={styles.surface}>{line}</Quiet> : line;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: scaleHorizontal(8) },
  label: { flex: 1 },
  surface: { paddingHorizontal: scaleHorizontal(16) },
});
