import Gift from 'lucide-react-native/icons/gift';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { ExtendedModal } from '@/shared/dialogs/ExtendedModal';
import { Icon } from '@/shared/Icon';
import { ModalVC } from '@/shared/dialogs/ModalVC';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import type { PollAnswer } from '@/shared/fields/PollCheckboxList';
import { ProlongationErrorModal } from '@/shared/dialogs/ProlongationErrorModal';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextField } from '@/shared/fields/TextField';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

type Dialog = { visible: boolean; close: () => void };

export function Dialogs() {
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

const dialogs: Record<string, (dialog: Dialog) => ReactNode> = {
  AlternativeModal: ({ visible, close }) => (
    <AlternativeModal
      visible={visible}
      primaryButtonText="continue"
      showSecondaryButton
      onRequestClose={close}
      onPrimaryButtonPress={close}
      onSecondaryButtonPress={close}
    >
      <TextVelmora
        locale="cancellation_of_application"
        style={alternativeModalContentStyles.modalHeaderText}
      />
      <TextVelmora locale="want_to_cancel_tire" style={alternativeModalContentStyles.modalText} />
    </AlternativeModal>
  ),
  'AlternativeModal, input': function Form({ visible, close }) {
    const { getLocale } = useLocale();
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
        <TextField label={getLocale('email')} value={email} onChangeText={setEmail} />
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
    const [chosen, setChosen] = useState<string>();
    const answers = ['ease_of_signing', 'help_communication', 'quality_of_dealer'] as const;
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
  ModalWindowFrame: ({ visible, close }) => (
    <ModalWindowFrame
      visibleState={visible}
      modalClose={close}
      modalWindow={
        <View style={styles.card}>
          <TextVelmora locale="want_to_cancel_tire" size={16} lineHeight={22} />
          <StepButton locale="well" onPress={close} />
        </View>
      }
    />
  ),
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

const styles = StyleSheet.create({
  card: {
    gap: scaleVertical(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
    borderRadius: 8,
    backgroundColor: APP_COLORS.WHITE,
  },
});
