import { modifyVehicleLicense } from '@/base/modifyVehicleLicense';
import { NBSP } from '@/base/NBSP';

/** "Н 333 ВХ 799", which never breaks; nothing for a car without a plate. Within a sentence; `VehicleLicense` draws the plate. */
export const printPlate = (license = '') =>
  license && modifyVehicleLicense(license).toUpperCase().trimEnd().replaceAll(' ', NBSP);
