import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type DialogCardProps = {
  title: LocaleKey;
  text?: LocaleKey;
  /** Stands between the text and the buttons. */
  children?: ReactNode;
  /** `<StepButton kind="side" …>`, and the way out under it. */
  buttons: ReactNode;
};

/** What a `ModalWindowFrame` holds: a white card with a title, a text and buttons. */
export const DialogCard = ({ title, text, children, buttons }: DialogCardProps) => (
  <View style={dialogCardStyles.card}>
    <ScrollView
      style={dialogCardStyles.scroll}
      contentContainerStyle={dialogCardStyles.content}
      alwaysBounceVertical={false}
    >
      <TextVelmora look="dialogTitle" locale={title} />
      {text && <TextVelmora look="text" locale={text} />}
      {children}
    </ScrollView>
    <View style={dialogCardStyles.buttons}>{buttons}</View>
  </View>
);

/** Shared with `PaymentDialog`, which looks like this but brings its texts ready. */
export const dialogCardStyles = StyleSheet.create({
  card: { flexShrink: 1, borderRadius: 8, backgroundColor: APP_COLORS.WHITE },
  // Long content scrolls, so that the buttons stay in sight.
  scroll: { flexGrow: 0 },
  content: {
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingTop: scaleVertical(24),
  },
  buttons: {
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
  },
});
