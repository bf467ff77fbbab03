import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

export type PageTextsProps = {
  /** The key of the title. It repeats neither the header nor the button. */
  title?: LocaleKey;
  /** A ready title instead, such as a car's name. */
  titleText?: string;
  /** The key of the one sentence under the title that says why. */
  why?: LocaleKey;
  /** A ready sentence instead, with its bold words and links. */
  whyText?: ReactNode;
};

/** What a page says first. */
export function PageTexts({
  title,
  titleText,
  why,
  whyText,
  isOnBlue,
}: PageTextsProps & { isOnBlue?: boolean }) {
  if (!title && !titleText && !why && !whyText) return null;
  const color = isOnBlue ? APP_COLORS.WHITE : undefined;
  return (
    <View style={styles.texts}>
      {(title || titleText) && (
        <TextVelmora look="pageTitle" locale={title} color={color}>
          {titleText}
        </TextVelmora>
      )}
      {(why || whyText) && (
        <TextVelmora look="text" locale={why} color={color}>
          {whyText}
        </TextVelmora>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ texts: { gap: scaleHorizontal(8) } });
