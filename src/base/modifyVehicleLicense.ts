import { NBSP } from './NBSP';

const placeholder = 'а 111 аа 799'; // Cyrillic letters

/** "а123вс777" → "А 123 вс 777" */
export function modifyVehicleLicense(plate: string | null | undefined): string {
  if (!plate) return placeholder;
  return [plate.charAt(0).toUpperCase(), plate.slice(1, 4), plate.slice(4, 6), plate.slice(6, 9)].join(' ');
}

/** The same for a sentence, where it never parts: "А 123 ВС 777" */
export const getLicenseInSentence = (plate: string) =>
  modifyVehicleLicense(plate).toUpperCase().replaceAll(' ', NBSP);
