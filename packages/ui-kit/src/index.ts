export * from './APP_COLORS';
export * from './APP_FONTS';
export * from './constants';
export * from './getMappedStyle';
export * from './images';
export type * from './period/IPeriod';
export * from './scaling';
export * from './sleep';
export * from './useStylesMapping';
