import { useDispatch } from 'react-redux';

import { getActiveDrivings } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getFreedomModelColors } from '@/api/orgCatalog';
import type { DrivingStatus } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';
import { useAnswer } from '@/shared/useAnswer';
import { setVehicleID } from '@/store/profile/profileSlice';

import { ColorPage } from '../ColorPage';
import { getPriced } from '../getPriced';
import { ORG_PRODUCT, ORG_USER_TYPE } from '../orgOffers';
import { RentGoingDisclaimer } from '../RentGoingDisclaimer';

/** The colours of a trim for companies. A running rent is shown, and keeps nobody from going on. */
export function OrgModelColorList({ navigation, route }: ScreenProps<'OrgModelColorList'>) {
  const dispatch = useDispatch();
  const { model, engine } = route.params;
  const { answer: colors, ...loading } = useAnswer(async () => {
    const all = getPriced(await getFreedomModelColors(model, engine, ORG_PRODUCT, ORG_USER_TYPE));
    return isGoodAnswer(all) ? [...all].sort((one, other) => other.availability - one.availability) : all;
  }, [model, engine]);
  const { answer: rents } = useAnswer(getActiveDrivings, []);
  const rent = rents?.find(({ type_order }) => isTariffFreedomBusiness(type_order));

  function returnTo({ vehicle_id, status_session: [status] }: ActiveDriving) {
    dispatch(setVehicleID(vehicle_id));
    const page = pageOf[status];
    if (page) NavigationService.resetRoot(page);
  }

  return (
    <ColorPage
      model={model}
      engine={engine}
      colors={colors}
      loading={loading}
      nameField="hex"
      onChosen={(color) => {
        if (color.availability === 0) return false;
        navigation.navigate('OrgModelTariffList', { model, engine, color });
        return true;
      }}
    >
      {rent && <RentGoingDisclaimer rentModelTariff onPress={() => returnTo(rent)} />}
    </ColorPage>
  );
}

const pageOf: Partial<Record<DrivingStatus, 'RentStart' | 'RentDamages' | 'RentGoing'>> = {
  CREATED: 'RentStart',
  WAIT_START: 'RentStart',
  CHECKING: 'RentDamages',
  STARTED: 'RentGoing',
};
