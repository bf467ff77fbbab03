import type { RouteTable } from '@/navigation/RouteTable';
import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const catalogRoutes = {
  RentModelList: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_the_model', { home: true }),
  },
  RentModelListSummer: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_the_model', { home: true }),
  },
  OrgCatalogue: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => ({
      ...header('choose_a_car'),
      headerLeft: () => <NavBackBtn onPress={() => route.params?.backButtonAction?.()} />,
    }),
  },
  OrgModelFuelList: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_equipment'),
  },
  OrgModelColorList: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_color'),
  },
  OrgModelTariffList: {
    getComponent: () => ScreenPlaceholder,
    options: header('rate'),
  },
  RentModelPeriodList: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_subscription_period', { home: true }),
  },
  RentModelTariffList: {
    getComponent: () => ScreenPlaceholder,
    options: header('rate', { home: true }),
  },
  RentDetails: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(route.params.vehicle.model_name, { home: true }),
  },
  NotifyAboutCar: {
    getComponent: () => ScreenPlaceholder,
    options: header('set_notifications'),
  },
  PickerList: {
    getComponent: () => ScreenPlaceholder,
    options: header('choose'),
  },
  RentPromotion: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(undefined, { title: route.params.model.model.toUpperCase(), home: true }),
  },
  RentModelFuelList: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_equipment', { home: true }),
  },
  RentModelColorList: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_color', { home: true }),
  },
  FuelListPreOrder: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_equipment'),
  },
  ColorListPreOrder: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_color'),
  },
  PeriodListPreOrder: {
    getComponent: () => ScreenPlaceholder,
    options: header('the_subscription_period'),
  },
  TariffListPreOrder: {
    getComponent: () => ScreenPlaceholder,
    options: header('select_equipment'),
  },
  RentModelTariff: {
    getComponent: () => ScreenPlaceholder,
    options: header('rate', { home: true }),
  },
} satisfies RouteTable;
