/** Street and house of the maps service's "Лесная улица, 20, Москва, Россия, 125047". */
export const getShortAddress = (address: string): string =>
  address.replace(/,\s/g, ',').split(',').slice(0, 2).join(', ');
