/*
 * Sends the name of a country to the operators and confirms it in a dialog. The typed text enables
 * the button once it is long enough, and the field is locked while the message is on its way. A
 * message that got through empties the field and opens the dialog, whose button closes it and
 * leaves the screen.
 */
import { useState } from 'react';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { messageToOperator } from '@/api/messages';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { TextField } from '@/shared/fields/TextField';
import { Page } from '@/shared/pages/Page';
import { useAction } from '@/shared/useAction';
import { pickText, useLocale } from '@packages/localisation';

/**
 * Compared with the text as typed: 'US' keeps the button disabled, 'USA' enables it.
 */
const MIN_LENGTH = 3;

/** Asks the operators whether the car may go abroad. They answer by e-mail. */
export function ZoneExtendCountryList({ navigation }: ScreenProps<'ZoneExtendCountryList'>) {
  const { getLocale, lang } = useLocale();
  const [country, setCountry] = useState('');
  // Only shows the dialog. Dismissing it through modalClose resets this and stays on the screen,
  // while its button goes back as well.
  const [isSent, setIsSent] = useState(false);
  const { run: send, isRunning } = useAction(
    async () => {
      // The status may be read only after isGoodAnswer has let the answer through, so the order of
      // the two checks matters.
      const answer = await messageToOperator(country);
      return isGoodAnswer(answer) && answer.status === 'ok';
    },
    {
      onDone() {
        // The text is cleared only here, so a message that failed can be sent again without typing
        // it anew.
        setCountry('');
        setIsSent(true);
      },
    },
  );

  function close() {
    // Hides the dialog first, so that it closes even when the screen has lost focus and no step
    // back follows.
    setIsSent(false);
    if (navigation.isFocused()) navigation.goBack(); // a second press leads no further
  }

  return (
    <>
      <Page
        why="zone_extend_desc"
        bottom={
          <StepButton
            locale="send"
            disabled={country.length < MIN_LENGTH}
            pending={isRunning}
            onPress={send}
          />
        }
      >
        <TextField
          accessibilityLabel={getLocale('zone_extend_desc')}
          placeholder={EXAMPLES.map((name) => pickText(name, lang)).join(', ')}
          value={country}
          returnKeyType="done"
          editable={!isRunning}
          onChangeText={setCountry}
        />
      </Page>
      <ModalWindowFrame
        visibleState={isSent}
        modalClose={() => setIsSent(false)}
        modalWindow={
          <DialogCard
            title="message_to_customer"
            text="message_to_customer_text"
            buttons={<StepButton kind="side" locale="close" onPress={close} />}
          />
        }
      />
    </>
  );
}

/**
 * Joined in the customer's language as the placeholder, in English 'Belarus, Finland, Estonia'.
 * They are hints only: the field takes any other name as well.
 */
const EXAMPLES = [
  { en: 'Belarus', ru: 'Беларусь' },
  { en: 'Finland', ru: 'Финляндия' },
  { en: 'Estonia', ru: 'Эстония' },
];
