import type { CatalogColor, CatalogEngine, CatalogModel } from '@/api/catalog';
import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import type { VehicleDetails } from '@/api/vehicles';
import type { OrderSelectionParams } from '@/navigation/OrderSelectionParams';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RentModelList: undefined;
      RentModelListSummer: undefined;
      OrgCatalogue: { route?: string; backButtonAction?: () => void } | undefined;
      OrgModelFuelList: { model: CatalogModel };
      OrgModelColorList: { model: CatalogModel; engine: OrgEngine };
      OrgModelTariffList: { model: CatalogModel; engine: OrgEngine; color: OrgColor };
      RentModelPeriodList: undefined;
      RentModelTariffList: { single?: boolean } | undefined;
      RentDetails: { vehicle: VehicleDetails };
      NotifyAboutCar:
        | { car?: CatalogModel; engine?: CatalogEngine | OrgEngine; color?: CatalogColor | OrgColor }
        | undefined;
      PickerList: {
        data: object[];
        selectedData?: object;
        type?: 'engine' | 'color' | 'dealership';
        onPress: (record: object) => void;
      };
      RentPromotion: { model: CatalogModel };
      RentModelFuelList: { typeOrder?: string; model?: CatalogModel } | undefined;
      RentModelColorList: { model?: CatalogModel | CatalogEngine; engine?: CatalogEngine } | undefined;
      FuelListPreOrder: undefined;
      ColorListPreOrder: undefined;
      PeriodListPreOrder: { model?: CatalogModel; engine?: CatalogEngine; color?: CatalogColor } | undefined;
      TariffListPreOrder: OrderSelectionParams | undefined;
      RentModelTariff: undefined;
    }
  }
}
