/** Browsers follow the time zone by themselves, and their zoom enlarges a page as it is. */
export const phoneSettings = { getTimeZone: () => null, getDisplayScale: () => 1 };
