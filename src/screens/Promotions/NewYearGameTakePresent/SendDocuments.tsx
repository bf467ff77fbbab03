/*
 * Collects the four details of a claim and sends them, or gives the prize up after a question.
 * Each change goes into one state object, the two numbers by way of maskDigits, and the send
 * button opens once all parts are complete. Claim and refusal are two actions that lock each other
 * and the fields while one is running. A successful claim comes back from outside as isSent, which
 * removes form and buttons, whereas a refusal leaves the screen by a navigation reset.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { claimNewYearPrize, leaveNewYearGame } from '@/store/newYearGame/playerActions';
import type { PrizeClaim } from '@/store/newYearGame/playerActions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { scaleVertical } from '@packages/scaling';

import { NewYearGameBanner } from '../NewYearGameBanner';
import { maskDigits } from './maskDigits';
import { RefusePromotionModal } from './RefusePromotionModal';

/**
 * Each 9 is the place of a digit, and the other characters are put in between: 11223344595 becomes
 * 112-233-445 95. The length of the mask also tells when the number is complete.
 */
const SNILS_MASK = '999-999-999 99';
const INN_MASK = '999999999999';

/** The page with the form, which goes once it has been sent. */
export function SendDocuments({ isSent }: { isSent: boolean }) {
  const dispatch = useAppDispatch();
  // Kept in this component, so a failed claim leaves the fields as they were filled in.
  const [claim, setClaim] = useState<PrizeClaim>({ snils: '', inn: '', city: '', address: '' });
  const [isRefusing, setIsRefusing] = useState(false);
  // The numbers are complete when they are as long as their masks, 14 characters with separators
  // and 12 without; city and address just must not be empty.
  const isComplete =
    claim.snils.length === SNILS_MASK.length &&
    claim.inn.length === INN_MASK.length &&
    Boolean(claim.city && claim.address);

  // unwrap turns a rejected thunk into a thrown error. Without it the promise of dispatch would
  // resolve either way, and useAction could not tell a failure from a success.
  const send = useAction(() => dispatch(claimNewYearPrize(claim)).unwrap());
  // The way out is given as onDone and not taken on the press, so the page stays while the refusal
  // is under way.
  const refuse = useAction(() => dispatch(leaveNewYearGame()).unwrap(), {
    onDone: navigationResetToSwitchDrivingList,
  });
  // Locks the fields during either action, so the form can't change while its claim is being sent.
  const isBusy = send.isRunning || refuse.isRunning;

  // Builds on the state before, so fields filled in quick succession, as by autofill, don't undo
  // each other.
  const change = (part: Partial<PrizeClaim>) => setClaim((before) => ({ ...before, ...part }));
  // Shared by the four fields. as const keeps returnKeyType the literal 'done' instead of widening
  // it to string.
  const field = { editable: !isBusy, autoCorrect: false, returnKeyType: 'done' } as const;
  return (
    <>
      <Page
        title="receiving_gifts_text_1"
        why="receiving_gifts_text_2"
        bottom={
          !isSent && (
            <>
              <StepButton
                locale="take_promocode"
                disabled={!isComplete || refuse.isRunning}
                pending={send.isRunning}
                onPress={() => {
                  Keyboard.dismiss();
                  void send.run();
                }}
              />
              <StepButton
                kind="out"
                locale="refuse_promocode"
                disabled={send.isRunning}
                pending={refuse.isRunning}
                onPress={() => setIsRefusing(true)}
              />
            </>
          )
        }
      >
        <NewYearGameBanner />
        {!isSent && (
          <View style={styles.form}>
            <TextVelmora look="text" locale="receiving_gifts_text_3" />
            <TextField
              {...field}
              label="snils_number"
              placeholder="XXX-XXX-XXX XX"
              keyboardType="phone-pad"
              value={claim.snils}
              onChangeText={(text) => change({ snils: maskDigits(text, SNILS_MASK) })}
            />
            <TextField
              {...field}
              label="inn_number"
              placeholder="123456789012"
              keyboardType="phone-pad"
              value={claim.inn}
              onChangeText={(text) => change({ inn: maskDigits(text, INN_MASK) })}
            />
            <TextField
              {...field}
              label="receiving_gifts_city"
              autoComplete="postal-address-locality"
              textContentType="addressCity"
              value={claim.city}
              onChangeText={(city) => change({ city })}
            />
            <TextField
              {...field}
              label="receiving_gifts_address"
              autoComplete="street-address"
              textContentType="fullStreetAddress"
              value={claim.address}
              onChangeText={(address) => change({ address })}
            />
          </View>
        )}
      </Page>
      <RefusePromotionModal
        visible={isRefusing}
        onClose={() => setIsRefusing(false)}
        onRefuse={() => {
          // The dialog has to be hidden here, as refusing does not call onClose. The button
          // beneath it then shows that the refusal is running.
          setIsRefusing(false);
          void refuse.run();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ form: { gap: scaleVertical(16) } });
