import type { Ref } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { FlatListProps } from 'react-native';

import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { PageFrame, useContentStyle } from './PageFrame';
import type { PageFrameProps } from './PageFrame';
import { PageTexts } from './PageTexts';
import type { PageTextsProps } from './PageTexts';
import { useHiddenContent } from './useHiddenContent';
import type { TakenProps } from './useHiddenContent';

export type ListPageProps<Item> = PageTextsProps &
  PageFrameProps &
  Omit<FlatListProps<Item>, 'style' | TakenProps> & { ref?: Ref<FlatList<Item>> };

/** A `Page` of one long list, of which only the part in sight is drawn. */
export function ListPage<Item>({
  title,
  titleText,
  why,
  whyText,
  top,
  bottom,
  isOnBlue,
  contentContainerStyle,
  ...rest
}: ListPageProps<Item>) {
  const texts = { title, titleText, why, whyText };
  const hasTexts = Object.values(texts).some(Boolean);
  const { hidden, handlers } = useHiddenContent();
  const contentStyle = useContentStyle(Boolean(bottom));
  return (
    <PageFrame top={top} bottom={bottom} isOnBlue={isOnBlue} {...hidden}>
      <FlatList
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={hasTexts ? <PageTexts {...texts} isOnBlue={isOnBlue} /> : undefined}
        ListHeaderComponentStyle={styles.texts}
        {...rest}
        {...handlers}
        contentContainerStyle={[contentStyle, styles.list, contentContainerStyle]}
      />
    </PageFrame>
  );
}

const GAP = scaleHorizontal(12);

const styles = StyleSheet.create({
  list: { gap: GAP },
  texts: { marginBottom: scaleVertical(24) - GAP },
});
