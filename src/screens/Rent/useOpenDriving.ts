import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { setProfileType } from '@/api/client';
import { getDriving } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { TARIFFS_IDS } from '@/base/tariffs';
import { getRentPage, openRent } from '@/session/openRent';
import { hasNextPart } from '@/shared/rents/hasNextPart';
import { useAction } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';

type Payer = 'person' | 'org';

export const getPayer = (tariff: string): Payer => (tariff === TARIFFS_IDS.LEGAL_ENTITY ? 'org' : 'person');

/** With statuses, the next part of the rent goes first if one is booked. */
type RentToOpen = { vehicle_id: VehicleId } & Partial<
  Pick<ActiveDriving, 'status_session' | 'isAdditionalDriver'>
>;

/** Turns to another rent. Until its page is known, the application stays with the car it has. */
export function useOpenDriving(payerInHand: Payer) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [pressedID, setPressedID] = useState<VehicleId>();

  /** Whoever reads a document by then stays with the car that they have, and so does its payer. */
  async function prepare({ vehicle_id: vehicleID, status_session = [], isAdditionalDriver }: RentToOpen) {
    const driving = await getDriving(vehicleID);
    if (!isGoodAnswer(driving)) return driving;
    // The next part of somebody else's rent is not theirs to wait for.
    const isNextAwaited = hasNextPart(status_session) && !isAdditionalDriver;
    const page = isNextAwaited ? 'RentStart' : getRentPage(driving.status_session);
    if (!page) return undefined;
    if (!navigation.isFocused()) return 'stays';

    const payer = getPayer(driving.type_order);
    await setProfileType(payer);
    if (navigation.isFocused()) return { vehicleID, page };
    if (payer !== payerInHand) await setProfileType(payerInHand);
    return 'stays';
  }

  const { run, isRunning } = useAction(prepare, {
    onDone: (found) => found !== 'stays' && dispatch(openRent(found.vehicleID, found.page, true)),
  });

  function open(rent: RentToOpen) {
    if (isRunning) return;
    setPressedID(rent.vehicle_id);
    void run(rent);
  }

  return { open, openingID: isRunning ? pressedID : undefined };
}
