/*
 * Lays a picture from edge to edge, the caller's children below it and a button at the bottom. The
 * button only goes back, so reading the page changes no data.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Page } from '@/shared/pages/Page';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { scaleHorizontal } from '@packages/scaling';

type WelcomePageProps = {
  /** 375 × 280, the upper 60 points free: the header lies on it. */
  picture: number;
  children: ReactNode;
};

/** Explains an offer that a banner has announced. */
export function WelcomePage({ picture, children }: WelcomePageProps) {
  const navigation = useNavigation();
  return (
    <Page
      overScrollMode="never"
      contentContainerStyle={styles.page}
      bottom={<StepButton locale="success" onPress={navigation.goBack} />}
    >
      <CustomFastImage source={picture} style={styles.picture} />
      {children}
    </Page>
  );
}

/**
 * The negative margins cancel a side padding of PAGE_PADDING, and the zero top padding lets the
 * picture begin under the header. At a width of 375 it is 280 high.
 */
const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(16), paddingTop: 0 },
  picture: { aspectRatio: 375 / 280, marginHorizontal: -PAGE_PADDING, marginBottom: scaleHorizontal(8) },
});
