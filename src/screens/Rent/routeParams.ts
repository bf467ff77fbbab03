import type { NavigatorScreenParams } from '@react-navigation/native';

import type { SessionVehicle } from '@/api/driving';
import type { CAR_MODELS } from '@/base/cars';
import type { ValueOf } from '@/base/ValueOf';
import type { PhotoFile } from '@platform/photo.types';

import type { DamageCategory, DamageType } from './DAMAGES';

/** A new damage on its way from step to step; each adds its own field. */
type NewDamage = {
  vehicle: SessionVehicle | null;
  damageCategory: DamageCategory;
  damageType: DamageType;
  damagePhoto: PhotoFile;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentStart: undefined;
      RentStartStack: undefined;
      RentGoing: NavigatorScreenParams<{ RentGoingStack: undefined }> | undefined;
      RentGoingStack: undefined;
      Congratulations: undefined;
      RentDamages: undefined;
      RentLocation: undefined;
      CarDamagesList: undefined;
      CarDamageAddCategories: Pick<NewDamage, 'vehicle'>;
      CarDamageAddType: Pick<NewDamage, 'vehicle' | 'damageCategory'>;
      CarDamageAddSummary: NewDamage;
      RentStartAgreement: undefined;
      RentWaitMap: {
        /** Both 0 when there is no pickup point. */
        parkLat: number;
        parkLng: number;
        place?: string;
        address?: string;
        showCar?: boolean;
      };
      /** Without a car it is for the one in hand. */
      Zentrik:
        | { vehicle: SessionVehicle; doorOpen?: boolean; model?: ValueOf<typeof CAR_MODELS> }
        | undefined;
      DriverList: { sessionID: string };
      SwitchDrivingList: { onlyNewYearGame?: boolean } | undefined;
    }
  }
}
