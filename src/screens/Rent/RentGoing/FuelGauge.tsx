import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';
import { CircularProgress } from '@platform/CircularProgress';

/** How full the tank is, as a car's dashboard shows it: the lower part of the ring stays empty. */
export const FuelGauge = ({ pct }: { pct: number }) => (
  <View aria-hidden style={styles.box}>
    <CircularProgress
      size={scaleHorizontal(90)}
      strokeWidth={scaleHorizontal(24)}
      progress={pct / FULL_CIRCLE}
      rotation={-105}
      color={APP_COLORS.VELMORA_BLUE}
      trackColor={APP_COLORS.WHITE}
    >
      <Mark label="0" color={APP_COLORS.WHITE} />
      <Mark label="F" color={pct < F_IS_COVERED ? APP_COLORS.BLACK : APP_COLORS.WHITE} isRight />
    </CircularProgress>
  </View>
);

function Mark({ label, color, isRight = false }: { label: string; color: string; isRight?: boolean }) {
  return (
    <TextVelmora
      font="VelmoraSansTextMedium"
      size={12}
      lineHeight={16}
      color={color}
      style={[styles.mark, isRight ? styles.right : styles.left]}
    >
      {label}
    </TextVelmora>
  );
}

/** The per cent that would close the ring. */
const FULL_CIRCLE = 160;
const F_IS_COVERED = 80;

const styles = StyleSheet.create({
  // The ring's lower part may overlap the tile's padding.
  box: { height: scaleHorizontal(72), marginVertical: scaleHorizontal(-4) },
  mark: { position: 'absolute', top: scaleHorizontal(28) },
  left: { left: scaleHorizontal(9) },
  right: { right: scaleHorizontal(9) },
});
