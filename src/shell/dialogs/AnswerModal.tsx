import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import type { AlternativeModalProps } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles as contentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { ActionProblem } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';

import { putAsideDialog } from './putAsideDialog';

export type AnswerModalProps = AlternativeModalProps & {
  modalName: string;
  /** Drawn above the title. */
  picture?: ReactNode;
  title?: string;
  text?: string;
  /** Drawn below the text. */
  children?: ReactNode;
  /** The last answer did not reach the backend: the first button sends it again, the second one leaves. */
  problem?: ActionProblem;
};

/** A notice or question of the backend. It has no way out but its buttons. */
export function AnswerModal({
  modalName,
  picture,
  title,
  text,
  children,
  problem,
  ...buttons
}: AnswerModalProps) {
  const dispatch = useAppDispatch();
  const putAside = () => dispatch(putAsideDialog(modalName));
  const leaving = {
    showSecondaryButton: true,
    secondaryButtonText: 'close' as const,
    onSecondaryButtonPress: putAside,
  };
  return (
    <AlternativeModal visible modalName={modalName} {...buttons} {...(problem && leaving)}>
      {picture}
      {title && <TextVelmora look="dialogTitle">{title}</TextVelmora>}
      {text && <TextVelmora style={[contentStyles.modalText, !title && styles.first]}>{text}</TextVelmora>}
      {children}
      {problem && (
        <TextVelmora
          locale={problem === 'offline' ? 'no_internet' : 'fail_notify_set_text'}
          accessibilityRole="alert"
          color={APP_COLORS.GUARDSMAN_RED}
          style={contentStyles.modalText}
        />
      )}
    </AlternativeModal>
  );
}

const styles = StyleSheet.create({ first: { marginTop: 0 } });
