/*
 * Asks under an answer whether it helped, takes one vote and then shows a short thanks. The vote
 * is kept in local state, so it lasts only as long as the component stays mounted. A vote swaps
 * the question for PollDeclined, whose text disappears by its own timer, and a "no" also calls
 * onScrollQuestionForm. Both views use the same row of fixed height, so the content below doesn't
 * jump when one replaces the other or when the thanks goes away.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { layoutAnimationConfigDefault } from '@/shared/layoutAnimations';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { animateNextLayout } from '@platform/animateNextLayout';

/**
 * The callback is optional: without it, a "no" is thanked for like a "yes" and leads nowhere.
 */
type PollProps = { id: number; onScrollQuestionForm?: () => void };

/** Asks whether an answer helped. */
export function Poll({ id, onScrollQuestionForm }: PollProps) {
  const { getLocale } = useLocale();
  // Goes from false to true once and never back, so a mounted poll can't be answered again.
  const [isVoted, setIsVoted] = useState(false);

  // Both buttons end here. The thanks is shown at once, without waiting for the feedback call, so
  // a slow call can't hold up the screen.
  function vote(isHelpful: boolean) {
    // Has to come before the state change, as it is meant for the layout which that change brings.
    animateNextLayout(layoutAnimationConfigDefault);
    setIsVoted(true);
    void sendFAQFeedback(id);
    // Someone whom the answer didn't help is led on to the question form; after a "yes" the page
    // stays still.
    if (!isHelpful) onScrollQuestionForm?.();
  }

  // Replacing the whole row takes the buttons away together with the question, which is what
  // prevents a second vote.
  if (isVoted) return <PollDeclined />;
  return (
    <View style={styles.row}>
      <TextVelmora
        look="secondLine"
        locale="faq_poll_helpful"
        color={APP_COLORS.TEXT_DARK_GRAY_3}
        style={styles.text}
      />
      <Touchable accessibilityLabel={getLocale('no')} style={styles.button} onPress={() => vote(false)}>
        <Icon of={CircleX} size={32} color={APP_COLORS.GREY} />
      </Touchable>
      <Touchable accessibilityLabel={getLocale('yes')} style={styles.button} onPress={() => vote(true)}>
        <Icon of={CircleCheck} size={32} color={APP_COLORS.VELMORA_BLUE} />
      </Touchable>
    </View>
  );
}

/** The service takes no votes yet: here is the place to hand them over. */
const sendFAQFeedback = async (_id: number) => ({ status: 'ok' });

/** Thanks, and is gone again. */
function PollDeclined() {
  // Hides only the text. The row around it stays and keeps its height, so the page doesn't shrink
  // after the thanks.
  const [isVisible, setIsVisible] = useState(true);
  // The empty dependency list starts the timer once, when the thanks first appears, and a later
  // render doesn't prolong it.
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(false), 850);
    // If the customer closes the answer within the 850 ms, the component is unmounted and its
    // timer must not go on to set state.
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.row}>
      {isVisible && (
        <TextVelmora look="secondLine" locale="faq_poll_declined" position="center" style={styles.text} />
      )}
    </View>
  );
}

/**
 * The row's fixed height is shared by the question and the thanks; changing it for one alone would
 * make the list jump at a vote.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleHorizontal(56) },
  text: { flex: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(46),
    height: scaleHorizontal(46),
    // The outer one's ring stands on the page's edge.
    right: scaleHorizontal(-9),
  },
});
