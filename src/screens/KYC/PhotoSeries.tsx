import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

type PhotoSeriesProps = {
  /** Which photos are ready. */
  series: boolean[];
  /** The place of the one that is being taken. */
  current?: number;
  isOnPicture?: boolean;
};

/** A row of dashes, one for each photo of a series. */
export const PhotoSeries = ({ series, current, isOnPicture }: PhotoSeriesProps) => (
  <View style={styles.row}>
    {series.map((isReady, place) => (
      <View
        key={place}
        style={[
          styles.dash,
          isOnPicture && styles.dashOnPicture,
          isReady && (isOnPicture ? styles.readyOnPicture : styles.ready),
          place === current && styles.current,
        ]}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleHorizontal(4) },
  dash: { flex: 1, height: 4, borderRadius: 2, backgroundColor: APP_COLORS.GREY_LIGHT_2 },
  ready: { backgroundColor: APP_COLORS.MAIN_DARK },
  dashOnPicture: { backgroundColor: APP_COLORS.SMOKE_BLACK },
  readyOnPicture: { backgroundColor: APP_COLORS.WHITE },
  current: { backgroundColor: APP_COLORS.BLUE_SKY },
});
