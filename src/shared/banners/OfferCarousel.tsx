import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Pagination } from 'react-native-reanimated-carousel';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { SCREEN_WIDTH, scaleHorizontal } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';

import { PriorityRentBanner } from './PriorityRentBanner';
import { SessionProlongationBanner } from './SessionProlongationBanner';

export type Offer = 'prolongation' | 'priorityBooking';

/** The cards of the given offers, one for each swipe. The neighbours show at the edges. */
export function OfferCarousel({ offers }: { offers: Offer[] }) {
  const progress = useSharedValue(0);
  return (
    <View>
      <Carousel
        key={offers.join()}
        width={SCREEN_WIDTH}
        height={scaleHorizontal(112)}
        slideWidth={SCREEN_WIDTH - scaleHorizontal(24)}
        isCentred
        data={offers}
        keyExtractor={(offer, position) => `${offer}_${position}`}
        progress={progress}
        renderItem={({ item }) => slides[item]}
      />
      <Pagination
        count={offers.length}
        progress={progress}
        containerStyle={styles.dots}
        dotStyle={styles.dot}
        activeDotStyle={styles.activeDot}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { marginHorizontal: scaleHorizontal(4) },
  dots: { alignSelf: 'center', gap: scaleHorizontal(8), marginTop: scaleHorizontal(12) },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: APP_COLORS.INACTIVE_DOTS },
  activeDot: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});

const slides = {
  prolongation: <SessionProlongationBanner style={styles.slide} />,
  priorityBooking: <PriorityRentBanner style={styles.slide} />,
};
