/*
 * Shows a bottom sheet with a warning, a picture and two buttons: one opens the trunk, the other
 * only closes the sheet. The parent owns the visibility, so both ways out go through closeModal.
 * The command itself comes from this component's own useCarManagement call and not from the
 * parent's.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { StepButton } from '@/shared/buttons/StepButton';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { AppBottomSheetModal } from '@/shared/dialogs/AppBottomSheetModal';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { useCarManagement } from './useCarManagement';

type OpenTrunkAlertModalProps = { isModalVisible: boolean; closeModal: () => void };

/** The tailgate swings far: asks for a look behind the car first. */
export function OpenTrunkAlertModal({ isModalVisible, closeModal }: OpenTrunkAlertModalProps) {
  // Added to the bottom padding, so the last button stays clear of the phone's own edge.
  const { bottom } = useSafeAreaInsets();
  // With a lock of its own: the other buttons can be pressed while the tailgate opens.
  const { onTrunkOpenModalButtonPress } = useCarManagement();

  // Closes the sheet first and doesn't wait for the command, so a slow car can't keep the warning
  // on the screen.
  function open() {
    closeModal();
    onTrunkOpenModalButtonPress();
  }

  return (
    <AppBottomSheetModal
      modalVisible={isModalVisible}
      closeModal={closeModal}
      snapPoints={snapPoints}
      handleType="custom"
      isScrollable
    >
      <View style={[styles.content, { paddingBottom: bottom + scaleVertical(16) }]}>
        <TextVelmora
          font="VelmoraSansHeadBold"
          size={24}
          lineHeight={32}
          locale="attention_short"
          accessibilityRole="header"
        />
        <TextVelmora
          font="VelmoraSansTextRegular"
          size={16}
          lineHeight={24}
          locale="open_trunk_attention_text"
          style={styles.text}
        />
        <View style={styles.middle}>
          <CustomFastImage source={picture} style={styles.picture} />
        </View>
        <StepButton isGestureHandlerNeeded locale="open_the_trunk" onPress={open} />
        <StepButton
          isGestureHandlerNeeded
          kind="out"
          locale="backago"
          style={styles.wayOut}
          onPress={closeModal}
        />
      </View>
    </AppBottomSheetModal>
  );
}

/**
 * Kept outside the component so that each render passes the same array; one made inside would be a
 * new value each time.
 */
const snapPoints = ['70%'];
const picture = require('../../../assets/images/key/open-trunk.webp');

/**
 * The middle part takes all the height that is left, which centres the picture and pushes both
 * buttons to the bottom of the sheet.
 */
const styles = StyleSheet.create({
  content: { flex: 1, paddingTop: scaleVertical(12), paddingHorizontal: PAGE_PADDING },
  text: { marginTop: scaleVertical(8) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: scaleVertical(16) },
  picture: { width: scaleHorizontal(180), height: scaleHorizontal(180) },
  wayOut: { marginTop: scaleVertical(12) },
});
