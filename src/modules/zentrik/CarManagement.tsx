/*
 * Lays out the trunk, door, light and engine buttons and connects them to a single
 * useCarManagement call, whose state they share. A command in progress disables them together,
 * whichever button began it. The warning about the trunk is drawn here as well, and its visibility
 * is held by that same hook.
 */
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import { StyleSheet, View } from 'react-native';

import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { DoorManagementButton } from './DoorManagementButton';
import { EngineManagementButton } from './EngineManagementButton';
import { Headlight, OpenTrunk } from './keyIcons';
import { OpenTrunkAlertModal } from './OpenTrunkAlertModal';
import { useCarManagement } from './useCarManagement';

/** The buttons of the digital key. Each lies on the part of the car that it commands. */
export function CarManagement() {
  const key = useCarManagement();
  // isDoorsOpen has three values: true, false and undefined while nobody knows. The closing button
  // compares with false, because a plain negation would light its dot for an unknown car.
  const { operationInProgress, isCommandInProgress, isDoorsOpen } = key;
  const isOperationInProgress = operationInProgress !== null;
  // The small buttons treat the two flags differently: a command disables them, while an operation
  // only dims them and lets a press through to its handler. The engine button is disabled by
  // either.
  const common = { isDisabled: isCommandInProgress, isOperationInProgress };
  return (
    <View style={styles.buttons}>
      <DoorManagementButton
        {...common}
        icon={OpenTrunk}
        iconSize={30}
        label="the_trunk"
        isActive={key.isTrunkOpen}
        onButtonPress={key.onTrunkOpenButtonPress}
      />
      <View style={styles.row}>
        <DoorManagementButton
          {...common}
          icon={LockOpen}
          label="open_doors"
          isActive={isDoorsOpen}
          onButtonPress={key.onDoorsOpenButtonPress}
        />
        <DoorManagementButton
          {...common}
          icon={Headlight}
          label="blink_lights"
          isPointVisible={false}
          onButtonPress={key.findMyCar}
        />
        <DoorManagementButton
          {...common}
          icon={Lock}
          label="close_doors"
          isActive={isDoorsOpen === false}
          onButtonPress={key.onDoorsCloseButtonPress}
        />
      </View>
      <EngineManagementButton
        engineCommandInProgress={isCommandInProgress}
        isEngineStarted={key.isEngineStarted}
        disabled={isCommandInProgress || isOperationInProgress}
        onPowerButtonPress={key.onPowerButtonPress}
      />
      <OpenTrunkAlertModal
        isModalVisible={key.isOpenTrunkAlertModalVisible}
        closeModal={key.closeOpenTrunkAlertModal}
      />
    </View>
  );
}

/**
 * The three groups are spread over the full height given by the parent.
 */
const styles = StyleSheet.create({
  buttons: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scaleVertical(7),
  },
  row: { flexDirection: 'row', gap: scaleHorizontal(40) },
});
