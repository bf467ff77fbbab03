import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { fadeIn } from './fadeIn';

type CarsAvailableProps = {
  /** Absent until it is known. */
  count?: number;
  style?: StyleProp<ViewStyle>;
};

/** How many cars are free. */
export function CarsAvailable({ count, style }: CarsAvailableProps) {
  const { getLocale } = useLocale();
  return (
    <View style={[styles.line, style]}>
      <Dot />
      {count !== undefined && (
        <Animated.View style={fadeIn}>
          <TextVelmora
            size={12}
            lineHeight={16}
            lineScaleAnother
            color={APP_COLORS.DARK_GREY}
            numberOfLines={1}
          >
            {count > 0 ? (
              <>
                <TextVelmora font="VelmoraSansTextBold" size={12}>
                  {count}
                </TextVelmora>
                {` ${getLocale(count === 1 ? 'card_available_car' : 'card_available_cars')}`}
              </>
            ) : (
              getLocale('card_no_available_cars')
            )}
          </TextVelmora>
        </Animated.View>
      )}
    </View>
  );
}

const Dot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(6),
    height: scaleHorizontal(16),
  },
  dot: {
    width: scaleHorizontal(6),
    height: scaleHorizontal(6),
    borderRadius: scaleHorizontal(3),
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
});
