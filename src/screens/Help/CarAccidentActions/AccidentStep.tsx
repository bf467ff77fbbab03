/*
 * Draws one numbered step: the number and a line down to the next step on the left, text and extra
 * content on the right. The text alternates regular and bold pieces, and LinkedText makes
 * addresses in the regular ones pressable. A step can also do without text and have only children.
 */
import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { INSURER_APP_WEB_SITE } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { LinkedText } from '../LinkedText';

type AccidentStepProps = {
  number: number;
  /** The plain pieces of its text. A bold one follows each of them but the last. */
  regularText?: string[];
  /**
   * The piece at place n follows the regular piece at place n, so three regular pieces take two
   * bold ones.
   */
  boldedText?: string[];
  /** No line leads on from it. */
  isLast?: boolean;
  /** What stands below its text. */
  children?: ReactNode;
};

/**
 * The regular pieces of one step must differ from each other, because each serves as the React key
 * of its fragment.
 */
export function AccidentStep({
  number,
  regularText = [],
  boldedText = [],
  isLast = false,
  children,
}: AccidentStepProps) {
  const { getLocale } = useLocale();
  // Shows the insurer's address as a readable phrase and leaves other addresses as they are. The
  // comparison is exact, so the address in the text has to be written just like the constant.
  const maskUrl = (address: string) =>
    address === INSURER_APP_WEB_SITE ? getLocale('report_insured_event_imperative') : address;

  return (
    <View style={styles.step}>
      <View style={styles.numberColumn}>
        <TextVelmora
          look="pageTitle"
          accessibilityRole="text"
          style={regularText.length > 0 && styles.number}
        >
          {number}
        </TextVelmora>
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.content}>
        {regularText.length > 0 && (
          <TextVelmora look="text">
            {regularText.map((text, place) => (
              <Fragment key={text}>
                <LinkedText look="text" maskUrl={maskUrl}>
                  {text}
                </LinkedText>
                <TextVelmora look="text" font="VelmoraSansTextBold">
                  {boldedText[place]}
                </TextVelmora>
              </Fragment>
            ))}
          </TextVelmora>
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * The negative bottom margin carries the line through the gap of scaleVertical(32) that the page
 * leaves between steps. It stops 12 short of the next step, whose number is raised by 4, which
 * leaves the 8.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  numberColumn: { width: scaleHorizontal(46) },
  // In the middle of the first line, which is lower.
  number: { marginTop: scaleHorizontal(-4) },
  // Ends 8 above the next number.
  line: {
    flex: 1,
    width: 2,
    marginTop: scaleHorizontal(8),
    marginBottom: scaleHorizontal(12) - scaleVertical(32),
    marginLeft: scaleHorizontal(6),
    backgroundColor: APP_COLORS.ONAHAU,
  },
  content: { flex: 1, gap: scaleHorizontal(12) },
});
