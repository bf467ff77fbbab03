import { getDefaultHeaderHeight, HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleHorizontal } from '@packages/scaling';

import { Page } from './Page';
import type { PageProps } from './Page';
import { PageTexts } from './PageTexts';

type MessagePageProps = Omit<PageProps, 'contentContainerStyle'> & {
  /** A drawing that fills the square it stands in. */
  picture?: ReactNode;
};

/**
 * Whatever stops the customer or ends their way: a drawing, a title, one sentence, and the way on at the `bottom`.
 * Each stands at the same height on all such pages.
 */
export function MessagePage({
  picture,
  title,
  titleText,
  why,
  whyText,
  children,
  ...rest
}: MessagePageProps) {
  const { top } = useSafeAreaInsets();
  const headerHeight = useContext(HeaderHeightContext) || top;
  return (
    <Page {...rest} contentContainerStyle={{ paddingTop: top + HEADER_HEIGHT - headerHeight }}>
      {picture && <View style={styles.picture}>{picture}</View>}
      <PageTexts title={title} titleText={titleText} why={why} whyText={whyText} isOnBlue={rest.isOnBlue} />
      {children}
    </Page>
  );
}

/** Below the status bar. */
const HEADER_HEIGHT = getDefaultHeaderHeight({ width: SCREEN_WIDTH, height: SCREEN_HEIGHT }, false, 0);

const styles = StyleSheet.create({
  // Drawings leave 20 free round their disc.
  picture: {
    alignSelf: 'center',
    width: scaleHorizontal(240),
    height: scaleHorizontal(240),
    marginTop: scaleHorizontal(4),
    marginBottom: scaleHorizontal(-12),
  },
});
