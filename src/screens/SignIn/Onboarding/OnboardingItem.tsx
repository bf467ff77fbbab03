/*
 * Lays out one onboarding page: a picture above, a title and a description below. It has exactly
 * the size of the screen, since `Onboarding` finds the page in sight by dividing the scroll offset
 * by `SCREEN_WIDTH`.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleHorizontal, scaleVertical } from '@packages/scaling';

import type { OnboardingPage } from './ONBOARDING_CONTENT';

export const OnboardingItem = ({ item }: { item: OnboardingPage }) => (
  <View style={styles.page}>
    <CustomFastImage source={item.image} resizeMode="cover" loading="eager" style={styles.picture} />
    <View style={styles.texts}>
      <TextVelmora look="pageTitle" locale={item.title} color={APP_COLORS.ONBOARDING_TITLE} />
      <TextVelmora look="text" locale={item.description} />
    </View>
  </View>
);

/**
 * The picture's percentage is taken from the fixed page height: of 800, it gets about 506.
 */
const styles = StyleSheet.create({
  page: {
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT,
    backgroundColor: APP_COLORS.ONBOARDING_BACKGROUND,
  },
  picture: { width: '100%', height: '63.29%' },
  texts: { gap: scaleVertical(8), padding: scaleHorizontal(16) },
});
