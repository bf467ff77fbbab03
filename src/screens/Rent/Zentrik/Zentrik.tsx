/*
 * Settles which car is meant, then gives its controls to `CarControl`, or shows a message if that
 * car has no `simId`. `useCarControl` sends the commands and supplies the state that the buttons
 * show. One `isBusy` disables all the buttons together, so a second command cannot be started from
 * here while one is under way. A failure opens a dialog that stays until the error is cleared.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import { StyleSheet, View } from 'react-native';

import { CARVESTA_LAB_PRODUCTS } from '@/base/applications';
import { CAR_MODELS } from '@/base/cars';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { Headlight, OpenTrunk } from '@/modules/zentrik/keyIcons';
import { useVehicle } from '@/modules/zentrik/useVehicle';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { Icon } from '@/shared/Icon';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Page } from '@/shared/pages/Page';
import { RoadCone } from '@/shared/pictures/RoadCone';
import { printPlate } from '@/shared/texts/printPlate';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { ControlButton } from './ControlButton';
import { EngineButton } from './EngineButton';
import { useCarControl } from './useCarControl';

/**
 * The digital key on a page of its own: for the car that it is given, else for the one in hand. Nothing opens it yet:
 * customers open their car's doors in `ZentrikModal`.
 */
export function Zentrik({ route }: ScreenProps<'Zentrik'>) {
  // Called even when the route names a car, because hooks must run in the same order at every
  // render.
  const carInHand = useVehicle();
  const { vehicle, doorOpen, model } = route.params ?? {};
  // A given car without a `sim_id` does not fall back to the one in hand: the commands would then
  // go to another car than the one asked for.
  const simId = vehicle ? vehicle.sim_id : carInHand.simId;
  if (!simId)
    return (
      <MessagePage
        picture={<RoadCone />}
        title="no_connection_to_the_car"
        why="no_connection_to_the_car_use_key"
      />
    );
  // The key mounts the controls afresh for another car, so the door state and errors of the one
  // before are not carried over.
  return <CarControl key={simId} {...{ simId, doorOpen, model }} car={vehicle ?? carInHand} />;
}

/**
 * Apart from `Zentrik`, so that `useCarControl` runs only once a `simId` is there.
 */
type CarControlProps = {
  simId: string;
  /**
   * Used for the heading alone, where a missing model or plate drops out together with its comma.
   */
  car: { model?: string; license?: string };
  /**
   * The door state to begin with; absent when it is not known.
   */
  doorOpen?: boolean;
  /**
   * Comes from the route and decides just whether the trunk button is shown; without it the button
   * is there.
   */
  model?: string;
};

function CarControl({ simId, car, doorOpen, model }: CarControlProps) {
  const { getLocale } = useLocale();
  // `isDoorOpened` has three states. Until it is known, neither door button has a dot and both
  // name their action, which is why closed doors are tested with `=== false` and not with `!`. A
  // button whose text already tells the state can still be pressed, and sends its command again.
  const { isDoorOpened, isBusy, ...control } = useCarControl(simId, doorOpen);
  return (
    <Page>
      <View style={styles.product}>
        <Icon of={KeyRound} size={32} color={APP_COLORS.VELMORA_BLUE} />
        <View>
          <TextVelmora look="blockTitle" color={APP_COLORS.VELMORA_BLUE}>
            {CARVESTA_LAB_PRODUCTS.ZENTRIK.NAME}
          </TextVelmora>
          <TextVelmora look="secondLine">
            {[car.model, car.license && printPlate(car.license)].filter(Boolean).join(', ')}
          </TextVelmora>
        </View>
      </View>
      <View>
        <ControlButton
          icon={Headlight}
          text="to_honk_the_horn"
          disabled={isBusy}
          onPress={control.blinkLights}
        />
        {model !== CAR_MODELS.VANTO && (
          <ControlButton
            icon={OpenTrunk}
            text="to_open_the_trunk"
            disabled={isBusy}
            onPress={control.openTrunk}
          />
        )}
        <ControlButton
          icon={LockOpen}
          text={isDoorOpened ? 'doors_are_open' : 'open_doors'}
          activeDot={isDoorOpened}
          disabled={isBusy}
          onPress={control.openDoor}
        />
        <ControlButton
          icon={Lock}
          text={isDoorOpened === false ? 'doors_are_closed' : 'close_doors'}
          activeDot={isDoorOpened === false}
          disabled={isBusy}
          onPress={control.closeDoor}
        />
      </View>
      <EngineButton
        engineStarted={control.engineStarted}
        isBusy={isBusy}
        onPowerButtonPress={control.switchEngine}
      />
      <ModalWindow
        modalVisible={control.hasError}
        modalClose={control.clearError}
        title={getLocale('no_connection_to_the_car')}
        text={getLocale('no_connection_to_the_car_use_key')}
        buttonText={getLocale('clear')}
        onButtonPress={control.clearError}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  product: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
});
