import { modifyVehicleLicense } from '@/base/modifyVehicleLicense';

/** "м123ор77" → "М 123 ор 77". A plate of more than nine characters is none of ours, and stays as it is. */
export function renderVehicleLicense(license: string) {
  if (license.length > 9) return license;
  const plate = license.replaceAll(' ', '');
  return plate ? modifyVehicleLicense(plate) : '   ';
}
