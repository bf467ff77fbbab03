/*
 * Shows one question as a row that opens and closes its answer on a tap. A single local flag
 * drives the chevron's angle, the accessibility state and whether the answer is mounted at all.
 * The open part holds the answer, with its addresses handled by LinkedText, and below it a Poll
 * that gets the entry's id and the way to the question form. Because closing unmounts that part, a
 * vote given in the Poll is forgotten, and the customer is asked again when the answer is
 * reopened.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { INSURER_APP_WEB_SITE } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Quiet } from '@/shared/cards/Quiet';
import { Icon } from '@/shared/Icon';
import { layoutAnimationConfigDefault } from '@/shared/layoutAnimations';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { animateNextLayout } from '@platform/animateNextLayout';

import { LinkedText } from '../LinkedText';
import type { FaqEntry } from './faqContent';
import { Poll } from './Poll';

type FaqQuestionsItemProps = {
  /**
   * Its id goes on to the Poll; the question and answer are shown as they are, already in the
   * right language.
   */
  item: FaqEntry;
  /** The first one of a list begins open. */
  isFirst?: boolean;
  /** Leads whom the answer didn't help to the question form. */
  onScrollQuestionForm?: () => void;
};

/** A question that unfolds its answer. */
export function FaqQuestionsItem({ item, isFirst = false, onScrollQuestionForm }: FaqQuestionsItemProps) {
  const { getLocale } = useLocale();
  // isFirst is only the starting value. If the prop changes later, the row stays as the customer
  // left it.
  const [isOpen, setIsOpen] = useState(isFirst);

  function toggle() {
    // Requested before the state changes, because it is the layout resulting from that change
    // which has to be animated.
    animateNextLayout(layoutAnimationConfigDefault);
    setIsOpen(!isOpen);
  }

  // The insurer's address is replaced by a readable name through maskUrl. The comparison is exact,
  // so the answers have to use the same INSURER_APP_WEB_SITE constant; an address written a little
  // differently would be shown as it is.
  return (
    <View style={styles.item}>
      <Touchable aria-expanded={isOpen} style={styles.row} onPress={toggle}>
        <TextVelmora look="textStrong" style={styles.question}>
          {item.question}
        </TextVelmora>
        <Animated.View style={[styles.chevron, TURN, { transform: [{ rotate: isOpen ? '90deg' : '0deg' }] }]}>
          <Icon of={ChevronRight} size={20} color={APP_COLORS.GREY} />
        </Animated.View>
      </Touchable>
      {isOpen && (
        <>
          <Quiet style={styles.answer}>
            <LinkedText
              look="text"
              maskUrl={(address) => (address === INSURER_APP_WEB_SITE ? getLocale('insurer_app') : address)}
            >
              {item.answer}
            </LinkedText>
          </Quiet>
          <Poll id={item.id} onScrollQuestionForm={onScrollQuestionForm} />
        </>
      )}
    </View>
  );
}

/**
 * Turns the chevron between 0 and 90 degrees in 100 ms whenever the transform changes, with no
 * shared value or animation code. "as const" keeps 'transform' as a literal type instead of
 * widening it to string.
 */
const TURN = { transitionProperty: 'transform', transitionDuration: 100 } as const;

/**
 * The row has a minimum height rather than a fixed one, so a question that wraps over several
 * lines can make it grow. With flex: 1 the question takes the width that the chevron leaves and
 * wraps there.
 */
const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_PINK },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: scaleHorizontal(56),
    paddingVertical: scaleHorizontal(8),
  },
  question: { flex: 1 },
  // It stands on the page's edge in both positions, whatever room the icon leaves round it.
  chevron: { marginRight: scaleHorizontal(-5) },
  answer: { padding: scaleHorizontal(16) },
});
