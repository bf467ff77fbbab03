import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const rentRoutes = {
  Congratulations: {
    getComponent: () => require('./Congratulations/CongratulationsScreen').CongratulationsScreen,
  },
  RentDamages: {
    getComponent: () => require('./RentDamages/RentDamagesScreen').RentDamagesScreen,
    options: header('vech_acc_act', { back: false }),
  },
  RentLocation: {
    getComponent: () => require('./RentLocation/RentLocationScreen').RentLocationScreen,
    options: header('where_is_the_car'),
  },
  CarDamagesList: {
    getComponent: () => require('./CarDamagesList/CarDamagesListScreen').CarDamagesListScreen,
    options: header('damages'),
  },
  CarDamageAddCategories: {
    getComponent: () =>
      require('./CarDamageAddCategories/CarDamageAddCategoriesScreen').CarDamageAddCategoriesScreen,
    options: header('new_damage'),
  },
  CarDamageAddType: {
    getComponent: () => require('./CarDamageAddType/CarDamageAddTypeScreen').CarDamageAddTypeScreen,
    options: header('new_damage'),
  },
  CarDamageAddSummary: {
    getComponent: () => require('./CarDamageAddSummary/CarDamageAddSummaryScreen').CarDamageAddSummaryScreen,
    options: header('new_damage'),
  },
  RentStartAgreement: {
    getComponent: () => require('./RentStartAgreement/RentStartAgreementScreen').RentStartAgreementScreen,
    options: header('check_accep_act'),
  },
  RentWaitMap: {
    getComponent: () => require('./RentWaitMap/RentWaitMapScreen').RentWaitMapScreen,
    options: ({ route }) => header(route.params?.showCar ? 'where_is_the_car' : 'vehicle_pickup_point'),
  },
  Zentrik: {
    getComponent: () => require('./Zentrik/ZentrikScreen').ZentrikScreen,
    options: header('manage_car'),
  },
  DriverList: {
    getComponent: () => require('./DriverListNew/DriverListNewScreen').DriverListNewScreen,
    options: header('drivers'),
  },
  SwitchDrivingList: {
    getComponent: () => require('./SwitchDrivingList/SwitchDrivingListScreen').SwitchDrivingListScreen,
    options: ({ route }) => header(route.params?.onlyNewYearGame ? 'select_active_session' : 'to_the_drive'),
  },
} satisfies RouteTable;
