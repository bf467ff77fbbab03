/*
 * Shows a dot and, once the count is known, a line of text that fades in beside it. An undefined
 * count leaves the dot alone, while 0 is a real answer and has its own text.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

import { FadeIn } from './FadeIn';

type CarsAvailableProps = {
  /** Absent until it is known. */
  count?: number;
  style?: StyleProp<ViewStyle>;
};

/** How many cars are free. */
export function CarsAvailable({ count, style }: CarsAvailableProps) {
  // A count of 1 takes the singular text and 5 the plural, with the number in bold before it. Zero
  // or less gives the text for no cars, without a number.
  const { getLocale } = useLocale();
  return (
    <View style={[styles.line, style]}>
      <Dot />
      {count !== undefined && (
        <FadeIn>
          <TextVelmora look="caption" color={APP_COLORS.DARK_GREY} numberOfLines={1}>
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
        </FadeIn>
      )}
    </View>
  );
}

const Dot = () => <View style={styles.dot} />;

/**
 * The fixed height holds the place of the text, so nothing below moves when the count arrives.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(6),
    height: scaleHorizontal(16),
  },
  dot: { ...scaleCircle(6), backgroundColor: APP_COLORS.VELMORA_BLUE },
});
