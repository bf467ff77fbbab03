import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const rentRoutes = {
  Congratulations: {
    getComponent: () => ScreenPlaceholder,
  },
  RentDamages: {
    getComponent: () => ScreenPlaceholder,
    options: header('vech_acc_act', { back: false }),
  },
  RentLocation: {
    getComponent: () => ScreenPlaceholder,
    options: header('where_is_the_car'),
  },
  CarDamagesList: {
    getComponent: () => ScreenPlaceholder,
    options: header('damages'),
  },
  CarDamageAddCategories: {
    getComponent: () => ScreenPlaceholder,
    options: header('new_damage'),
  },
  CarDamageAddType: {
    getComponent: () => ScreenPlaceholder,
    options: header('new_damage'),
  },
  CarDamageAddSummary: {
    getComponent: () => ScreenPlaceholder,
    options: header('new_damage'),
  },
  RentStartAgreement: {
    getComponent: () => ScreenPlaceholder,
    options: header('check_accep_act'),
  },
  RentWaitMap: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(route.params?.showCar ? 'where_is_the_car' : 'vehicle_pickup_point'),
  },
  Zentrik: {
    getComponent: () => ScreenPlaceholder,
    options: header('manage_car'),
  },
  DriverList: {
    getComponent: () => ScreenPlaceholder,
    options: header('drivers'),
  },
  SwitchDrivingList: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(route.params?.onlyNewYearGame ? 'select_active_session' : 'to_the_drive'),
  },
} satisfies RouteTable;
