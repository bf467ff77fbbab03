/*
 * Asks for the last digits of the customer's phone number before the request goes out. The digits
 * and their error come in through confirmCodeInputProps, and both presses go back to the parent,
 * so this step keeps nothing itself. While pending, the field is locked and the cancel button
 * disabled.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { useToastFloor } from '@platform/toastFloor';

import { ConfirmCodeInput } from './ConfirmCodeInput';
import type { useConfirmCodeInput } from './useConfirmCodeInput';

/**
 * The input props are typed by the hook's return value, so a change in the hook shows up here at
 * compile time.
 */
type DeleteUserAccountModalConfirmProps = {
  confirmCodeInputProps: ReturnType<typeof useConfirmCodeInput>;
  /** The request is on its way: nothing takes it back any more. */
  pending: boolean;
  /**
   * Keeps the account: bound to the no_cancel button.
   */
  onMainButtonPress: () => void;
  /**
   * Sends the request: bound to the confirm_request button.
   */
  onTransparentButtonPress: () => void;
};

/** The second step: the end of the customer's own number. */
export function DeleteUserAccountModalConfirm({
  confirmCodeInputProps,
  pending,
  onMainButtonPress,
  onTransparentButtonPress,
}: DeleteUserAccountModalConfirmProps) {
  const { getLocale } = useLocale();
  const { maskedPhone } = useOwnPhone();
  const { bottom } = useSafeAreaInsets();
  // The same sum as the sheet's bottom padding without a keyboard: 16 scaled plus the inset. If
  // one changes, the other has to follow.
  const keepToastsAbove = useToastFloor(scaleHorizontal(16) + bottom);
  // Serves as visible text and as the field's accessibility label. The number is appended
  // directly, so a space before it has to come from the translation.
  const description = `${getLocale('application_description')}${maskedPhone}`;
  return (
    <>
      <View style={styles.group}>
        <TextVelmora look="textStrong" locale="application_heading" />
        <TextVelmora look="secondLine">{description}</TextVelmora>
      </View>
      <ConfirmCodeInput {...confirmCodeInputProps} accessibilityLabel={description} editable={!pending} />
      <View style={styles.group} onLayout={keepToastsAbove}>
        <StepButton
          kind="side"
          locale="no_cancel"
          isGestureHandlerNeeded
          disabled={pending}
          onPress={onMainButtonPress}
        />
        <StepButton
          kind="out"
          locale="confirm_request"
          isGestureHandlerNeeded
          pending={pending}
          onPress={onTransparentButtonPress}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ group: { gap: scaleHorizontal(8) } });
