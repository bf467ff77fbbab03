/*
 * Adds an optional HTML text and a decline button to the common answer dialog.
 */
import { StyleSheet, View } from 'react-native';

import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { HtmlText } from '@/shared/texts/HtmlText';

import { AnswerModal } from '../AnswerModal';
import type { AnswerModalProps } from '../AnswerModal';

type AdditionalPeriodApplicationRequestModalProps = AnswerModalProps & { html?: string };

export function AdditionalPeriodApplicationRequestModal({
  html,
  ...rest
}: AdditionalPeriodApplicationRequestModalProps) {
  // With neither title nor text above it, the HTML opens the dialog and needs no gap.
  const isFirst = !rest.title && !rest.text;
  return (
    <AnswerModal {...rest} showSecondaryButton secondaryButtonText="decline">
      {html && (
        <View style={!isFirst && { marginTop }}>
          <HtmlText html={html} style={styles.text} innerStyles={innerStyles} />
        </View>
      )}
    </AnswerModal>
  );
}

/**
 * The margin is split off because the wrapper sets it, and only when something stands above.
 */
const { marginTop, ...text } = alternativeModalContentStyles.modalText;

const styles = StyleSheet.create({ text });

/**
 * A paragraph of class `first-line` drops its margin, which would otherwise add to the wrapper's.
 */
const innerStyles = { p: { marginTop }, 'first-line': { marginTop: 0 } };
