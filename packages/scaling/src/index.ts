export * from './createStyle';
export * from './designSize';
export * from './metrics';
export * from './scale';
