/** "37.5 l", or "75%" of a tank whose capacity is known. */
export const getFuelText = (fuel: number, tankCapacity: number, unit: string, isInPercent = false) =>
  isInPercent && tankCapacity > 0 ? `${Math.round((fuel / tankCapacity) * 100)}%` : `${fuel} ${unit}`;
