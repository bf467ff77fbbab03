/*
 * Maps the names of the rent screens to their components and headers. Each component is imported
 * inside `getComponent`, so its module isn't loaded until the navigation asks for it. Headers are
 * either fixed or, where one screen serves two purposes, worked out from the route's parameters.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

/**
 * `satisfies` at the end checks the table against `RouteTable` but keeps the exact keys in its
 * type, which an annotation could widen.
 */
export const rentRoutes = {
  Congratulations: {
    getComponent: async () => (await import('./Congratulations/Congratulations')).Congratulations,
  },
  RentDamages: {
    getComponent: async () => (await import('./RentDamages/RentDamages')).RentDamages,
    options: header('vech_acc_act', { back: false }),
  },
  RentLocation: {
    getComponent: async () => (await import('./RentLocation/RentLocation')).RentLocation,
    options: header('where_is_the_car'),
  },
  CarDamagesList: {
    getComponent: async () => (await import('./CarDamagesList/CarDamagesList')).CarDamagesList,
    options: header('damages'),
  },
  CarDamageAddCategories: {
    getComponent: async () =>
      (await import('./CarDamageAddCategories/CarDamageAddCategories')).CarDamageAddCategories,
    options: header('new_damage'),
  },
  CarDamageAddType: {
    getComponent: async () => (await import('./CarDamageAddType/CarDamageAddType')).CarDamageAddType,
    options: header('new_damage'),
  },
  CarDamageAddSummary: {
    getComponent: async () => (await import('./CarDamageAddSummary/CarDamageAddSummary')).CarDamageAddSummary,
    options: header('new_damage'),
  },
  RentStartAgreement: {
    getComponent: async () => (await import('./RentStartAgreement/RentStartAgreement')).RentStartAgreement,
    options: header('check_accep_act'),
  },
  RentWaitMap: {
    getComponent: async () => (await import('./RentWaitMap/RentWaitMap')).RentWaitMap,
    // The same map shows either the car or the pickup point. Missing parameters count as the
    // pickup point.
    options: ({ route }) => header(route.params?.showCar ? 'where_is_the_car' : 'vehicle_pickup_point'),
  },
  // Nothing opens it: customers have the digital key in the sheet of "RentGoing", `ZentrikModal`.
  Zentrik: {
    getComponent: async () => (await import('./Zentrik/Zentrik')).Zentrik,
    options: header('manage_car'),
  },
  DriverList: {
    // The route name and the module differ here: the list comes from `DriverListNew`.
    getComponent: async () => (await import('./DriverList/DriverListNew')).DriverListNew,
    options: header('drivers'),
  },
  SwitchDrivingList: {
    getComponent: async () => (await import('./SwitchDrivingList/SwitchDrivingList')).SwitchDrivingList,
    // Without parameters the title is the general one, as `SwitchDrivingList` may be opened with
    // none.
    options: ({ route }) => header(route.params?.onlyNewYearGame ? 'select_active_session' : 'to_the_drive'),
  },
} satisfies RouteTable;
