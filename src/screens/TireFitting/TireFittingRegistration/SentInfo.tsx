/*
 * Lays out the summary of a request: a quiet band that holds any number of white lines, each with
 * an icon, a text and perhaps a smaller text under it. The band doesn't look at its children. Each
 * line decides for itself whether it has something to show, so callers can pass values that may be
 * missing without checking them first.
 */
import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Quiet } from '@/shared/cards/Quiet';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/** Where and when the tires will be changed. */
export const SentInfo = ({ children }: { children: ReactNode }) => (
  <Quiet style={styles.band}>{children}</Quiet>
);

/**
 * `null` is allowed beside `undefined`. `more` depends on `text`: without a text it isn't shown
 * either.
 */
type SentInfoLineProps = {
  icon: LucideIcon;
  text?: string | null;
  /** Stands smaller under the text. */
  more?: string | null;
};

/** What is not known has no line. */
export const SentInfoLine = ({ icon, text, more }: SentInfoLineProps) =>
  text && (
    <View style={styles.line}>
      <Icon of={icon} size={16} />
      <View style={styles.texts}>
        <TextVelmora look="secondLine">{text}</TextVelmora>
        {more && (
          <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3}>
            {more}
          </TextVelmora>
        )}
      </View>
    </View>
  );

/**
 * The gap belongs to the band, so a line that isn't drawn leaves no hole.
 */
const styles = StyleSheet.create({
  band: { gap: scaleHorizontal(8), padding: scaleHorizontal(8) },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    minHeight: scaleHorizontal(44),
    paddingHorizontal: scaleHorizontal(12),
    paddingVertical: scaleHorizontal(8),
    borderRadius: scaleHorizontal(8),
    backgroundColor: APP_COLORS.WHITE,
  },
  texts: { flex: 1 },
});
