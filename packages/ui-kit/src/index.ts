export * from './APP_COLORS';
export * from './APP_FONTS';
export * from './constants';
export * from './getMappedStyle';
export * from './images';
export * from './scaling';
export * from './sleep';
export * from './useStylesMapping';
