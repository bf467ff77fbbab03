type Option = {
  _id: string;
  /** The daily tariff lets one choose only the option with the number 1. */
  last_id: number;
  name: string;
  cost: number;
  includedAtTheRate?: boolean;
  max_count?: number;
  enable: boolean;
};

const option = (last_id: number, name: string, cost: number, more: Partial<Option> = {}): Option => ({
  _id: `option-${last_id}`,
  last_id,
  name,
  cost,
  enable: true,
  ...more,
});

/** What can be added to a rent. */
export const options = [
  option(1, 'BABY_SEAT', 900, { max_count: 3 }),
  option(2, 'USB_CHARGERS', 0, { includedAtTheRate: true }),
  option(3, 'CAR_TINTED', 4500),
  option(4, 'OIL_PAN_PROTECTION', 3800),
  option(5, 'DRIVER_SET', 1200),
  option(6, 'CLEANING_BRUSH', 0),
];

/** A name comes once for each unit. */
export const optionsCost = (names: string[]) =>
  names.reduce((sum, name) => sum + (options.find((known) => known.name === name)?.cost ?? 0), 0);
