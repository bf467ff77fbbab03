/*
 * Lays out the first step from top to bottom: the warning, the drawing, the email field and the
 * two buttons. The email and its error belong to the hook behind emailInputProps, and the presses
 * go to the parent, so this component only arranges them.
 */
import { StyleSheet, View } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { EmailInputField } from './EmailInputField';
import { Shredder } from './pictures/Shredder';
import type { useEmailInput } from './useEmailInput';

type DeleteUserAccountModalContentProps = {
  /**
   * Names joined by a comma and a space, such as "A, B". An empty string drops the whole line
   * about other applications.
   */
  projects: string;
  emailInputProps: ReturnType<typeof useEmailInput>;
  /**
   * Bound to no_cancel; the parent passes the hook's cancel.
   */
  onMainButtonPress: () => void;
  /**
   * Bound to yes_i_m_sure. The email is not checked here before the call.
   */
  onTransparentButtonPress: () => void;
};

/** The first step: what the customer loses, and where the notice goes. The button that stands out keeps the account. */
export function DeleteUserAccountModalContent({
  projects,
  emailInputProps,
  onMainButtonPress,
  onTransparentButtonPress,
}: DeleteUserAccountModalContentProps) {
  const { getLocale } = useLocale();
  return (
    <>
      <View style={styles.group}>
        <TextVelmora look="textStrong" locale="are_you_sure_to_delete_account_1" />
        {projects !== '' && (
          <TextVelmora look="secondLine">
            {getLocale('are_you_sure_to_delete_account_2')}: {projects}
          </TextVelmora>
        )}
        <TextVelmora look="secondLine" locale="are_you_sure_to_delete_account_3" />
      </View>
      <View style={styles.picture}>
        <Shredder />
      </View>
      <EmailInputField {...emailInputProps} />
      <View style={styles.group}>
        <StepButton kind="side" locale="no_cancel" isGestureHandlerNeeded onPress={onMainButtonPress} />
        <StepButton
          kind="out"
          locale="yes_i_m_sure"
          isGestureHandlerNeeded
          onPress={onTransparentButtonPress}
        />
      </View>
    </>
  );
}

/**
 * The picture can grow only because the sheet is opened with isHigh, which stretches its content.
 * It starts from 72 and stops at 240, both scaled. If scaling changed nothing and 300 were free,
 * it would take 240 and the auto margins 30 above and 30 below.
 */
const styles = StyleSheet.create({
  group: { gap: scaleHorizontal(8) },
  // It takes what the rest leaves, so that both buttons are in sight on a low phone.
  picture: {
    flexGrow: 1,
    flexBasis: scaleHorizontal(72),
    alignSelf: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(240),
    maxHeight: scaleHorizontal(240),
    marginVertical: 'auto',
  },
});
