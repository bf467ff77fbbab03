/*
 * Tells the type checker which parameters each screen of the catalogue takes, by adding them to
 * the global list that React Navigation reads. Nothing here exists at run time. A screen marked
 * plain `undefined` takes no parameters; a union with `undefined` lets it open without them, so it
 * has to cope with their absence.
 */
import type { CatalogColor, CatalogEngine, CatalogModel } from '@/api/catalog';
import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import type { VehicleDetails } from '@/api/vehicles';
import type { OrderSelectionParams } from '@/navigation/OrderSelectionParams';
import type { OrderState } from '@/store/order/orderSlice';

/** A trim, a colour or a dealership to choose. */
export type PickerRecord = Partial<
  Pick<CatalogEngine, 'engine' | 'engine_id'> &
    Pick<CatalogColor, 'color' | 'image'> & { enum: string; name: string; address: string }
>;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentModelList: undefined;
      RentModelListSummer: undefined;
      /** `route`: the way back leads to the screen that has opened it, not home. */
      OrgCatalogue: { route?: string } | undefined;
      OrgModelFuelList: { model: CatalogModel };
      OrgModelColorList: { model: CatalogModel; engine: OrgEngine };
      OrgModelTariffList: { model: CatalogModel; engine: OrgEngine; color: OrgColor };
      RentModelPeriodList: undefined;
      RentModelTariffList: { single?: boolean } | undefined;
      RentDetails: { vehicle: VehicleDetails };
      NotifyAboutCar:
        | { car?: CatalogModel; engine?: CatalogEngine | OrgEngine; color?: CatalogColor | OrgColor }
        | undefined;
      /**
       * `onPress` is a function, which can't be serialised, so this screen can't be restored from
       * a saved navigation state or opened by a link.
       */
      PickerList: {
        data: PickerRecord[];
        selectedData?: PickerRecord;
        type?: 'engine' | 'color' | 'dealership';
        onPress: (record: PickerRecord) => void;
      };
      RentPromotion: { model: CatalogModel };
      RentModelFuelList: { typeOrder?: string; model?: CatalogModel } | undefined;
      RentModelColorList: { model?: CatalogModel | CatalogEngine; engine?: CatalogEngine } | undefined;
      FuelListPreOrder: undefined;
      ColorListPreOrder: undefined;
      /**
       * Each part may be missing on its own, even when parameters are given.
       */
      PeriodListPreOrder: Partial<Pick<OrderState, 'model' | 'engine' | 'color'>> | undefined;
      TariffListPreOrder: OrderSelectionParams | undefined;
      RentModelTariff: undefined;
    }
  }
}
