/*
 * Maps the name of each catalogue screen to a loader for its component and to the options of its
 * header. The loaders import on demand, so a screen's module is evaluated when its `getComponent`
 * is first called, not when this table is read. Options are a plain header where the heading is
 * fixed, and a function of the route where heading or back button depends on the parameters. The
 * names are the same as in `RootParamList` of routeParams.ts, and a new screen needs an entry in
 * both.
 */
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { NavBackBtn } from '@/shared/header/NavBackBtn';

/**
 * Shared by two routes, which therefore show the same component and differ in name only.
 */
const getModelList = async () => (await import('./RentModelList/RentModelListFreedom')).RentModelListFreedom;

/**
 * `satisfies` at the end checks the table but keeps its exact keys and option types, which an
 * annotation would widen to those of `RouteTable`.
 */
export const catalogRoutes = {
  RentModelList: {
    getComponent: getModelList,
    options: header('select_the_model', { home: true }),
  },
  // Nothing opens it: every way to the models leads to "RentModelList".
  RentModelListSummer: {
    getComponent: getModelList,
    options: header('select_the_model', { home: true }),
  },
  OrgCatalogue: {
    getComponent: async () => (await import('./OrgCatalogue/OrgCatalogue')).OrgCatalogue,
    // Without the screen that has opened it, the way back leads home.
    options: ({ navigation, route }) => ({
      ...header('choose_a_car'),
      // `route` is only tested for being there. Its value is not used as a target: `goBack` leads
      // to whatever lies below in the history.
      headerLeft: () => (
        <NavBackBtn onPress={route.params?.route ? navigation.goBack : navigationResetToHome} />
      ),
    }),
  },
  OrgModelFuelList: {
    // The path stays a literal in each entry, because the bundler has to read it to include the
    // module.
    getComponent: async () => (await import('./OrgModelFuelList/OrgModelFuelList')).OrgModelFuelList,
    options: header('select_equipment'),
  },
  OrgModelColorList: {
    getComponent: async () => (await import('./OrgModelColorList/OrgModelColorList')).OrgModelColorList,
    options: header('select_color'),
  },
  OrgModelTariffList: {
    getComponent: async () => (await import('./OrgModelTariffList/OrgModelTariffList')).OrgModelTariffList,
    options: header('rate'),
  },
  RentModelPeriodList: {
    getComponent: async () => (await import('./RentModelPeriodList/RentModelPeriodList')).RentModelPeriodList,
    options: header('the_subscription_period', { home: true }),
  },
  RentModelTariffList: {
    getComponent: async () => (await import('./RentModelTariffList/RentModelTariffList')).RentModelTariffList,
    options: header('rate', { home: true }),
  },
  RentDetails: {
    getComponent: async () => (await import('./RentDetails/RentDetails')).RentDetails,
    // `?.` covers absent parameters only. Parameters without a `vehicle` would throw while the
    // header is made.
    options: ({ route }) => header(route.params?.vehicle.model_name, { home: true }),
  },
  NotifyAboutCar: {
    getComponent: async () => (await import('./NotifyAboutCar/NotifyAboutCar')).NotifyAboutCar,
    options: header('set_notifications'),
  },
  // Nothing opens it: trims, colours and dealerships are chosen on pages of their own.
  PickerList: {
    getComponent: async () => (await import('./PickerList/PickerList')).PickerList,
    options: header('choose'),
  },
  RentPromotion: {
    getComponent: async () => (await import('./RentPromotion/RentPromotion')).RentPromotion,
    // The heading is the model's own name in capitals, so no text key is given. As above,
    // parameters without a `model` would throw.
    options: ({ route }) => header(undefined, { title: route.params?.model.model.toUpperCase(), home: true }),
  },
  RentModelFuelList: {
    getComponent: async () => (await import('./RentModelFuelList/RentModelFuelList')).RentModelFuelList,
    options: header('select_equipment', { home: true }),
  },
  RentModelColorList: {
    getComponent: async () => (await import('./RentModelColorList/RentModelColorList')).RentModelColorList,
    options: header('select_color', { home: true }),
  },
  // Nothing opens these two: "RentModelFuelList" and "RentModelColorList" offer the cars for pre-order, too.
  FuelListPreOrder: {
    getComponent: async () => (await import('./FuelListPreOrder/FuelListPreOrder')).FuelListPreOrder,
    options: header('select_equipment'),
  },
  ColorListPreOrder: {
    getComponent: async () => (await import('./ColorListPreOrder/ColorListPreOrder')).ColorListPreOrder,
    options: header('select_color'),
  },

  PeriodListPreOrder: {
    getComponent: async () => (await import('./PeriodListPreOrder/PeriodListPreOrder')).PeriodListPreOrder,
    options: header('the_subscription_period'),
  },
  TariffListPreOrder: {
    getComponent: async () => (await import('./TariffListPreOrder/TariffListPreOrder')).TariffListPreOrder,
    options: header('select_equipment'),
  },
  // Nothing opens it: "RentModelTariffList" offers the plans.
  RentModelTariff: {
    getComponent: async () => (await import('./RentModelTariff/RentModelTariff')).RentModelTariff,
    options: header('rate', { home: true }),
  },
} satisfies RouteTable;
