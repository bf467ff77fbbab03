/*
 * Lists the app's dialogs as buttons and opens the one whose button is pressed. A table maps a
 * name to a small component, and the same name serves as button text, React key and value of the
 * open state. The parent owns that state and hands down a visibility flag and a closing callback,
 * which the entries wire to the props of the dialog they show. Actions inside the dialogs do
 * nothing beyond closing or editing sample input. A new sample needs just one more entry in the
 * table.
 */
import Gift from 'lucide-react-native/icons/gift';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { StepButton } from '@/shared/buttons/StepButton';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { DebtsDialog } from '@/shared/dialogs/DebtsDialog';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { FailPaymentModal } from '@/shared/dialogs/FailPaymentModal';
import { ModalVC } from '@/shared/dialogs/ModalVC';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { ProlongationErrorModal } from '@/shared/dialogs/ProlongationErrorModal';
import { SuccessModal } from '@/shared/dialogs/SuccessModal';
import { LastDigitsField } from '@/shared/fields/LastDigitsField';
import type { PollAnswer } from '@/shared/fields/PollCheckboxList';
import { TextField } from '@/shared/fields/TextField';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

/**
 * What an entry receives from the parent. An entry doesn't decide whether it is open: it passes
 * `visible` on and calls `close` when the user leaves.
 */
type Dialog = { visible: boolean; close: () => void };

/**
 * The first pass over the table draws the buttons, the second mounts the entries. Entries stay
 * mounted while closed, so their own state outlives closing: an email typed in the input sample is
 * still there when it is opened again.
 */
export function Dialogs() {
  // Holds a key of `dialogs`, or undefined when nothing is open. Being one value rather than a
  // flag per dialog, it lets at most one entry be visible, and opening another replaces the first.
  const [openDialog, setOpenDialog] = useState<string>();
  return (
    <Section title="Dialogs">
      {Object.keys(dialogs).map((name) => (
        <StepButton key={name} kind="side" onPress={() => setOpenDialog(name)}>
          {name}
        </StepButton>
      ))}
      {Object.entries(dialogs).map(([name, Dialog]) => (
        <Dialog key={name} visible={openDialog === name} close={() => setOpenDialog(undefined)} />
      ))}
    </Section>
  );
}

/**
 * Entries are rendered as components, not called as functions, so the hooks inside belong to the
 * entry and not to the parent. The table must stay outside the component: built during render, it
 * would give new function identities each time, and React would remount the entries and lose their
 * state. It can stand below its user because it is read at render time, after the module has
 * loaded. The result is ReactNode since an entry may return false.
 */
const dialogs: Record<string, (dialog: Dialog) => ReactNode> = {
  // The title and text go in as children, while the button takes a text key. All three ways out
  // run the same callback.
  AlternativeModal: ({ visible, close }) => (
    <AlternativeModal
      visible={visible}
      primaryButtonText="continue"
      showSecondaryButton
      onRequestClose={close}
      onPrimaryButtonPress={close}
      onSecondaryButtonPress={close}
    >
      <TextVelmora look="dialogTitle" locale="cancellation_of_application" />
      <TextVelmora locale="want_to_cancel_tire" style={alternativeModalContentStyles.modalText} />
    </AlternativeModal>
  ),
  'AlternativeModal, input': function Form({ visible, close }) {
    // An empty string disables the primary button. The format is not checked, so a single letter
    // is enough to enable it.
    const [email, setEmail] = useState('');
    return (
      <AlternativeModal
        visible={visible}
        withKeyboard
        showSecondaryButton
        primaryButtonText="send"
        primaryButtonDisabled={!email}
        onRequestClose={close}
        onPrimaryButtonPress={close}
        onSecondaryButtonPress={close}
      >
        <TextField label="email" value={email} onChangeText={setEmail} />
      </AlternativeModal>
    );
  },
  'AlternativeModal, own number': function Confirmation({ visible, close }) {
    const { getLocale } = useLocale();
    // The masked phone goes into the question, and the last digits are what the typed ones are
    // compared with. Both come from one hook, so they concern the same number.
    const { maskedPhone, lastDigits } = useOwnPhone();
    // Must equal `lastDigits` exactly before the request can be confirmed. If those are '4567',
    // typing '456' keeps the button disabled and '4567' enables it.
    const [digits, setDigits] = useState('');
    // Used twice: as the visible text and as the accessibility label of the digits field, so a
    // screen reader user hears what the digits are for.
    const question = stringTemplateParser(getLocale('driver_invite_accept_confirm'), {
      userPhone: maskedPhone,
    });
    return (
      <AlternativeModal
        visible={visible}
        withKeyboard
        showSecondaryButton
        primaryButtonText="confirm_request"
        primaryButtonDisabled={digits !== lastDigits}
        onRequestClose={close}
        onPrimaryButtonPress={close}
        onSecondaryButtonPress={close}
      >
        <TextVelmora look="dialogTitle" locale="driver_invite_accept_title" />
        <TextVelmora style={alternativeModalContentStyles.modalText}>{question}</TextVelmora>
        <LastDigitsField accessibilityLabel={question} value={digits} onChangeText={setDigits} />
      </AlternativeModal>
    );
  },
  'AlternativeModal, pending': ({ visible, close }) => (
    <AlternativeModal
      visible={visible}
      primaryButtonPending
      showSecondaryButton
      onRequestClose={close}
      onSecondaryButtonPress={close}
    >
      <TextVelmora locale="want_to_cancel_tire" style={alternativeModalContentStyles.modalText} />
    </AlternativeModal>
  ),
  // The texts are looked up here and passed ready to show, whereas the AlternativeModal entries
  // pass the key itself, such as 'send'. Mixing the two up would put a raw key on the screen.
  ModalWindow: function Notice({ visible, close }) {
    const { getLocale } = useLocale();
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        closeIconVisible
        title={getLocale('fail_modal_title')}
        text={getLocale('fail_modal_text')}
        buttonText={getLocale('clear')}
        onButtonPress={close}
        transparentButtonText={getLocale('call_to_support')}
        onTransparentButtonPress={close}
      />
    );
  },
  'ModalWindow, loading': function Work({ visible, close }) {
    // The main button has a text but no press handler, as the sample shows work in progress.
    // Leaving goes through the transparent button or `modalClose`.
    const { getLocale } = useLocale();
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        title={getLocale('cancellation_of_application')}
        text={getLocale('want_to_cancel_tire')}
        loading
        buttonText={getLocale('yes_i_want_to')}
        transparentButtonText={getLocale('cancel')}
        onTransparentButtonPress={close}
      />
    );
  },
  'ModalWindow, green': function Prize({ visible, close }) {
    // The button icon is passed as a ready element, not as an icon component, so its look is
    // settled here.
    const { getLocale } = useLocale();
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        closeIconVisible
        modalColor="green"
        title={getLocale('congratulations!')}
        text={getLocale('thank_for_feedback')}
        buttonIcon={<Icon of={Gift} />}
        buttonText={getLocale('clear')}
        onButtonPress={close}
      />
    );
  },
  'ModalWindow, film': function Film({ visible, close }) {
    // The one colour variant here without a title, which shows the text standing alone above two
    // buttons.
    const { getLocale } = useLocale();
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        modalColor="film"
        text={getLocale('thank_for_feedback')}
        buttonText={getLocale('clear')}
        onButtonPress={close}
        transparentButtonText={getLocale('cancel')}
        onTransparentButtonPress={close}
      />
    );
  },
  'ModalWindow, poll': function Poll({ visible, close }) {
    const { getLocale } = useLocale();
    // Keeps the translated text, not the key, because the press handler reads `text` from the
    // answer it is given. Undefined means no answer yet and disables the send button.
    const [chosen, setChosen] = useState<string>();
    // With `as const` the names keep their literal types instead of widening to string.
    const answers = ['ease_of_signing', 'help_communication', 'quality_of_dealer'] as const;
    // Rebuilt on each render, so the selection is derived from `chosen` and is not stored twice.
    // With the text of 'help_communication' chosen, the flags are false, true, false. The
    // comparison is by text, so the answers need different translations.
    const data: PollAnswer[] = answers.map((key) => ({
      text: getLocale(key),
      selected: getLocale(key) === chosen,
    }));
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        title={getLocale('feedback')}
        text={getLocale('share_your_impressions')}
        isPoll
        data={data}
        onPress={({ text }) => setChosen(text)}
        buttonText={getLocale('send')}
        disabled={!chosen}
        onButtonPress={close}
      />
    );
  },
  'ModalWindow, answer': function Answer({ visible, close }) {
    const { getLocale } = useLocale();
    // The typed answer lives here and is fed back to the window. This variant confirms through
    // `onAnswerTextConfirmButton`, not through the `onButtonPress` used by the poll.
    const [answer, setAnswer] = useState('');
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        title={getLocale('feedback')}
        text={getLocale('thank_for_feedback')}
        textInput
        answerText={answer}
        onAnswerChangeText={setAnswer}
        buttonText={getLocale('send')}
        onAnswerTextConfirmButton={close}
      />
    );
  },
  'ModalWindow, two buttons': function Choice({ visible, close }) {
    // The row layout has its own pairs of text and handler props in place of `buttonText` and
    // `onButtonPress`. Despite its name, `onFalseButtonText` takes the handler of the second
    // button, not its text.
    const { getLocale } = useLocale();
    return (
      <ModalWindow
        modalVisible={visible}
        modalClose={close}
        text={getLocale('can_be_closed')}
        buttonBlockRowType
        trueButtonText={getLocale('yes_can')}
        onTrueButtonPress={close}
        falseButtonText={getLocale('cancel')}
        onFalseButtonText={close}
      />
    );
  },
  // The frame is given its whole content as an element, so the card brings its own background and
  // padding, and its button must call `close` itself.
  ModalWindowFrame: ({ visible, close }) => (
    <ModalWindowFrame
      visibleState={visible}
      modalClose={close}
      modalWindow={
        <View style={styles.card}>
          <TextVelmora look="text" locale="want_to_cancel_tire" />
          <StepButton locale="well" onPress={close} />
        </View>
      }
    />
  ),
  SuccessModal: function Paid({ visible, close }) {
    const { getLocale } = useLocale();
    return (
      <SuccessModal
        visible={visible}
        modalHeader={getLocale('congratulations!')}
        modalText={getLocale('thank_for_feedback')}
        modalButtonText={getLocale('clear')}
        onPress={close}
      />
    );
  },
  // The time is a constant string, and nothing in this entry changes it. Retry and cancel both
  // just close.
  FailPaymentModal: function Failure({ visible, close }) {
    const { getLocale } = useLocale();
    return (
      <FailPaymentModal
        visible={visible}
        modalHeader={getLocale('payment_not_made')}
        modalText={getLocale('payment_not_made_text_2')}
        modalWarningText2="14:59"
        modalButtonText={getLocale('retry')}
        onPress={close}
        modalCancelButtonText={getLocale('cancel')}
        onPressCancel={close}
      />
    );
  },
  // This dialog takes no visibility prop, so it is mounted while open and removed on closing.
  // Unlike the other entries, it therefore starts afresh at each opening.
  DebtsDialog: ({ visible, close }) => visible && <DebtsDialog onClose={close} />,
  // Buttons are described by objects that carry their own `visible`, text and handler, so a button
  // can be hidden without dropping its description.
  ModalVC: function Compact({ visible, close }) {
    const { getLocale } = useLocale();
    return (
      <ModalVC
        visible={visible}
        title={getLocale('cancellation_of_application')}
        message={getLocale('want_to_cancel_tire')}
        successBtn={{ visible: true, text: getLocale('yes_i_want_to'), click: close }}
        cancelBtn={{ visible: true, text: getLocale('cancel'), click: close }}
        clickClose={close}
      />
    );
  },
  // The content has no visibility prop, so the surrounding ExtendedModal opens and closes it.
  // `close` has to go to both: to the modal for its close request and to the content for its
  // buttons.
  ProlongationErrorModal: ({ visible, close }) => (
    <ExtendedModal visible={visible} animationType="fade" onRequestClose={close}>
      <ProlongationErrorModal
        title="seems_you_have_debt"
        text="you_have_debt_for_prev_session"
        showPrimaryButton
        primaryButtonText="go_to_debts"
        onPressPrimaryButton={close}
        showSecondaryButton
        secondaryButtonText="call_to_support"
        onPressSecondaryButton={close}
        onPressClose={close}
      />
    </ExtendedModal>
  ),
  'ProlongationErrorModal, long': ({ visible, close }) => (
    <ExtendedModal visible={visible} animationType="fade" onRequestClose={close}>
      <ProlongationErrorModal
        title="you_have_debt_for_prev_session"
        text="account_removal_not_paid_debts"
        showPrimaryButton
        primaryButtonText="go_to_payment_schedule"
        onPressPrimaryButton={close}
        showSecondaryButton
        secondaryButtonText="call_to_support"
        onPressSecondaryButton={close}
        onPressClose={close}
      />
    </ExtendedModal>
  ),
};

/**
 * Spacing follows the scaling helpers, while the corner radius stays at 8.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleVertical(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
});
