/*
 * Draws a picture, a title and some content in a scrolling part, with the buttons in a band below
 * that does not scroll. Unlike `Page`, it does without `PageFrame` and leaves it to the caller to
 * name the `edges` to keep clear of.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Edge } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { TextVelmora } from '@/shared/texts/TextVelmora';

type OutcomePageProps = {
  /** Sides to keep clear of the system's bars. */
  edges: Edge[];
  /**
   * Stands in a square whose two sides both go by `scaleVertical`; scaling the width by the other
   * function could distort the box.
   */
  picture?: ReactNode;
  title?: LocaleKey;
  /** What is said under the title. */
  children: ReactNode;
  /**
   * The band round them is drawn even when they are absent, so its padding still takes room at the
   * bottom.
   */
  buttons?: ReactNode;
  /**
   * Changes the background and the title's colour. `children` and `buttons` are not told, so the
   * caller has to give them colours that can be read on blue.
   */
  isOnBlue?: boolean;
};

/** How something stands or has ended: a drawing, a few words and the way on. */
export const OutcomePage = ({ edges, picture, title, children, buttons, isOnBlue }: OutcomePageProps) => (
  <SafeAreaView edges={edges} style={[styles.page, isOnBlue && styles.blue]}>
    <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false} overScrollMode="never">
      {picture && <View style={styles.picture}>{picture}</View>}
      {title && (
        <TextVelmora
          locale={title}
          accessibilityRole="header"
          font="VelmoraSansHeadBold"
          size={24}
          lineHeight={30}
          lineScaleAnother
          color={isOnBlue ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK}
        />
      )}
      {children}
    </ScrollView>
    <View style={styles.buttons}>{buttons}</View>
  </SafeAreaView>
);

/**
 * `flexGrow` stretches short content to the full height, which is what lets `justifyContent`
 * centre it; content that is taller scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  blue: { backgroundColor: APP_COLORS.VELMORA_BLUE },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(16),
  },
  picture: {
    alignSelf: 'center',
    width: scaleVertical(240),
    height: scaleVertical(240),
    marginBottom: scaleVertical(12),
  },
  buttons: {
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingTop: scaleVertical(12),
    paddingBottom: scaleVertical(16),
  },
});
