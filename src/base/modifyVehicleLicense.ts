/**
 * Cuts a plate at fixed places; a two-digit region, as in "а123вс77", fits too.
 */
const placeholder = 'а 111 аа 799'; // Cyrillic letters

/** "а123вс777" → "А 123 вс 777" */
export function modifyVehicleLicense(plate: string | null | undefined): string {
  if (!plate) return placeholder;
  return [plate.charAt(0).toUpperCase(), plate.slice(1, 4), plate.slice(4, 6), plate.slice(6, 9)].join(' ');
}
