import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { TextField } from '@/shared/fields/TextField';
import { selectProfilePhoneNumber } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { AnswerModal } from '../AnswerModal';
import type { AnswerModalProps } from '../AnswerModal';
import { maskPhoneNumber } from './maskPhoneNumber';

type AdditionalDriverAcceptInviteModalProps = AnswerModalProps & {
  confirmUserPhoneNumber: string;
  setConfirmUserPhoneNumber: (digits: string) => void;
};

/** Whoever accepts knows the last digits of their own number. */
export function AdditionalDriverAcceptInviteModal({
  confirmUserPhoneNumber,
  setConfirmUserPhoneNumber,
  ...rest
}: AdditionalDriverAcceptInviteModalProps) {
  const { getLocale } = useLocale();
  const phoneNumber = `+${useAppSelector(selectProfilePhoneNumber) ?? ''}`;
  const text = stringTemplateParser(getLocale('driver_invite_accept_confirm'), {
    userPhone: maskPhoneNumber(phoneNumber),
  });
  const isConfirmed = confirmUserPhoneNumber === phoneNumber.slice(-4);
  return (
    <AnswerModal
      {...rest}
      withKeyboard
      title={getLocale('driver_invite_accept_title')}
      text={text}
      primaryButtonText="confirm_request"
      primaryButtonDisabled={!isConfirmed}
      showSecondaryButton
      secondaryButtonText="no_cancel"
    >
      <TextField
        accessibilityLabel={text}
        autoComplete="off"
        textContentType="none"
        keyboardType="phone-pad"
        returnKeyType="done"
        maxLength={4}
        placeholder="9999"
        placeholderTextColor={APP_COLORS.GREY_2}
        value={confirmUserPhoneNumber}
        onChangeText={(typed) => setConfirmUserPhoneNumber(typed.replace(/\D/g, ''))}
        style={styles.input}
      />
    </AnswerModal>
  );
}

const styles = StyleSheet.create({
  input: {
    height: 'auto',
    marginTop: scaleVertical(10),
    paddingHorizontal: 0,
    paddingBottom: scaleVertical(7),
    borderWidth: 0,
    borderBottomWidth: scaleHorizontal(1),
    borderRadius: 0,
    fontSize: scaleFontSize(18),
  },
});
