import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppBottomSheetModal } from '@/shared/dialogs/AppBottomSheetModal';
import { useSnapPoints } from '@/shared/dialogs/useSnapPoints';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { useKeyboard } from '@platform/useKeyboard';

import { DeleteUserAccountModalHeader } from './DeleteUserAccountModalHeader';

/** What each of these sheets is given. */
export type DeletionModalProps = { isModalVisible: boolean; closeModal: () => void };

type DeletionSheetProps = DeletionModalProps & {
  onBackButtonPress?: () => void;
  /** Takes most of the window, so that a drawing can use what is left. Otherwise it is as high as its content. */
  isHigh?: boolean;
  children: ReactNode;
};

/** What the sheets on the deletion of the account have in common. */
export function DeletionSheet({
  isModalVisible,
  closeModal,
  onBackButtonPress = closeModal,
  isHigh = false,
  children,
}: DeletionSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const { keyboardHeight } = useKeyboard();
  const { spanPoints, onLayout } = useSnapPoints('75%');
  return (
    <AppBottomSheetModal
      modalVisible={isModalVisible}
      closeModal={closeModal}
      onBack={onBackButtonPress}
      snapPoints={isHigh ? ['90%'] : spanPoints}
      handleType="custom"
      isScrollable
    >
      <View
        style={[
          styles.content,
          isHigh && styles.high,
          // The buttons stay above the keyboard.
          { paddingBottom: scaleHorizontal(16) + Math.max(bottom, keyboardHeight) },
        ]}
        onLayout={onLayout}
      >
        <DeleteUserAccountModalHeader onBackButtonPress={onBackButtonPress} />
        {children}
      </View>
    </AppBottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaleVertical(16), paddingHorizontal: scaleHorizontal(16) },
  high: { flexGrow: 1 },
});
