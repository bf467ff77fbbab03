/*
 * Draws a question with a list of reasons, one of which can be chosen, and a text field that
 * appears only for the reason in the customer's own words. It keeps no state: the chosen key and
 * the text come in as props, and each press or keystroke goes back through the two callbacks. The
 * parent has to store them, or nothing on the screen changes.
 */
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/shared/buttons/Touchable';
import { RadioButton } from '@/shared/fields/RadioButton';
import { TextField } from '@/shared/fields/TextField';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

/** The reason that the customer puts into words. */
export const OTHER_REASON = 'other_reason';
/**
 * Given to the field as its limit; nothing here cuts the text a second time.
 */
const MAX_LENGTH = 200;

type ReasonPollProps = {
  /** Locale keys, as the service lists them. */
  reasons: string[];
  /**
   * Undefined until a choice is made: then no radio is active and the field stays hidden.
   */
  reason?: string;
  onChoose: (reason: string) => void;
  /**
   * Lives in the parent, so it outlasts the field, which is unmounted as soon as another reason is
   * chosen.
   */
  description: string;
  onDescribe: (text: string) => void;
};

/** Asks why a booking was cancelled. */
export function ReasonPoll({ reasons, reason, onChoose, description, onDescribe }: ReasonPollProps) {
  const { getLocale } = useLocale();
  // Kept in a variable because it serves twice: as the visible text and as the spoken name of the
  // radio group.
  const question = getLocale(
    'we_try_to_provide_you_the_best_service_please_leave_a_reply_why_you_atestate_reservation',
  );
  return (
    <View>
      <TextVelmora look="text">{question}</TextVelmora>
      <View accessibilityRole="radiogroup" accessibilityLabel={question} style={styles.reasons}>
        {reasons.map((key) => (
          <Touchable
            key={key}
            accessibilityRole="radio"
            aria-checked={key === reason}
            style={styles.reason}
            onPress={() => onChoose(key)}
          >
            <RadioButton active={key === reason} />
            <TextVelmora look="text" locale={key} style={styles.text} />
          </Touchable>
        ))}
      </View>
      {reason === OTHER_REASON && (
        <TextField
          autoFocus // brings it into sight
          accessibilityLabel={getLocale(OTHER_REASON)}
          value={description}
          maxLength={MAX_LENGTH}
          multiline
          autoCapitalize="none"
          style={styles.input}
          onChangeText={onDescribe}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  reasons: { marginTop: scaleHorizontal(8) },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: scaleHorizontal(48),
  },
  text: { flex: 1 },
  input: {
    height: scaleHorizontal(94),
    marginTop: scaleHorizontal(8),
    paddingVertical: scaleHorizontal(12),
    lineHeight: scaleFontSize(22),
    textAlignVertical: 'top',
  },
});
