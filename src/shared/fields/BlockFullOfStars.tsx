/*
 * Shows a title above five stars and passes each rating on together with the caller's `index`.
 * `rate` is the one way in: it stores the count, which decides which stars are active, and then
 * tells the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { RatingStar } from './RatingStar';

type BlockFullOfStarsProps<Index> = {
  /** What is rated. */
  title: string;
  /** Tells the block from others: `onSetRate` gets it back. */
  index: Index;
  onSetRate: (index: Index, starCount: number) => void;
  starStyle?: StyleProp<ViewStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

/** A rating of one to five stars. It keeps what was given. */
export function BlockFullOfStars<Index>({
  title,
  index,
  onSetRate,
  starStyle,
  innerStyle,
}: BlockFullOfStarsProps<Index>) {
  // Zero means not rated yet. The caller cannot set or clear the count, except by mounting the
  // block anew, for instance under another `key`.
  const [starCount, setStarCount] = useState(0);

  // With a count of 3, stars 1 to 3 satisfy `star <= starCount` and become active, while 4 and 5
  // do not.
  function rate(count: number) {
    setStarCount(count);
    onSetRate(index, count);
  }

  return (
    <View style={[styles.block, innerStyle]}>
      <TextVelmora look="textStrong">{title}</TextVelmora>
      <View style={styles.stars} accessibilityRole="radiogroup" accessibilityLabel={title}>
        {[1, 2, 3, 4, 5].map((star) => (
          <RatingStar
            key={star}
            index={star}
            isActive={star <= starCount}
            onChange={rate}
            label={title}
            innerStyle={starStyle}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: scaleHorizontal(8) },
  stars: { flexDirection: 'row', gap: scaleHorizontal(4) },
});
