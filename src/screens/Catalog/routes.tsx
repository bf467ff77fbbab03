import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/NavBackBtn';
import { header } from '@/shared/header';

export const catalogRoutes = {
  RentModelList: {
    getComponent: () => require('./RentModelList/RentModelListScreen').RentModelListScreen,
    options: header('select_the_model', { home: true }),
  },
  RentModelListSummer: {
    getComponent: () => require('./RentModelList/RentModelListSummerScreen').RentModelListSummerScreen,
    options: header('select_the_model', { home: true }),
  },
  OrgCatalogue: {
    getComponent: () => require('./OrgCatalogue/OrgCatalogueScreen').OrgCatalogueScreen,
    options: ({ route }) => ({
      ...header('choose_a_car'),
      headerLeft: () => <NavBackBtn onPress={() => route.params?.backButtonAction?.()} />,
    }),
  },
  OrgModelFuelList: {
    getComponent: () => require('./OrgModelFuelList/OrgModelFuelListScreen').OrgModelFuelListScreen,
    options: header('select_equipment'),
  },
  OrgModelColorList: {
    getComponent: () => require('./OrgModelColorList/OrgModelColorListScreen').OrgModelColorListScreen,
    options: header('select_color'),
  },
  OrgModelTariffList: {
    getComponent: () => require('./OrgModelTariffList/OrgModelTariffListScreen').OrgModelTariffListScreen,
    options: header('rate'),
  },
  RentModelPeriodList: {
    getComponent: () => require('./RentModelPeriodList/RentModelPeriodListScreen').RentModelPeriodListScreen,
    options: header('the_subscription_period', { home: true }),
  },
  RentModelTariffList: {
    getComponent: () => require('./RentModelTariffList/RentModelTariffListScreen').RentModelTariffListScreen,
    options: header('rate', { home: true }),
  },
  RentDetails: {
    getComponent: () => require('./RentDetails/RentDetailsScreen').RentDetailsScreen,
    options: ({ route }) => header(route.params.vehicle.model_name, { home: true }),
  },
  NotifyAboutCar: {
    getComponent: () => require('./NotifyAboutCar/NotifyAboutCarScreen').NotifyAboutCarScreen,
    options: header('set_notifications'),
  },
  PickerList: {
    getComponent: () => require('./PickerList/PickerListScreen').PickerListScreen,
    options: header('choose'),
  },
  RentPromotion: {
    getComponent: () => require('./RentPromotion/RentPromotionScreen').RentPromotionScreen,
    options: ({ route }) => header(undefined, { title: route.params.model.model.toUpperCase(), home: true }),
  },
  RentModelFuelList: {
    getComponent: () => require('./RentModelFuelList/RentModelFuelListScreen').RentModelFuelListScreen,
    options: header('select_equipment', { home: true }),
  },
  RentModelColorList: {
    getComponent: () => require('./RentModelColorList/RentModelColorListScreen').RentModelColorListScreen,
    options: header('select_color', { home: true }),
  },
  FuelListPreOrder: {
    getComponent: () => require('./FuelListPreOrder/FuelListPreOrderScreen').FuelListPreOrderScreen,
    options: header('select_equipment'),
  },
  ColorListPreOrder: {
    getComponent: () => require('./ColorListPreOrder/ColorListPreOrderScreen').ColorListPreOrderScreen,
    options: header('select_color'),
  },
  PeriodListPreOrder: {
    getComponent: () => require('./PeriodListPreOrder/PeriodListPreOrderScreen').PeriodListPreOrderScreen,
    options: header('the_subscription_period'),
  },
  TariffListPreOrder: {
    getComponent: () => require('./TariffListPreOrder/TariffListPreOrderScreen').TariffListPreOrderScreen,
    options: header('select_equipment'),
  },
  RentModelTariff: {
    getComponent: () => require('./RentModelTariff/RentModelTariffScreen').RentModelTariffScreen,
    options: header('rate', { home: true }),
  },
} satisfies RouteTable;
