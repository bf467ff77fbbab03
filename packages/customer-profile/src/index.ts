export * from './customerSlice';
export * from './loaders';
export * from './requests';
export * from './useCustomer';
export * from './userSlice';
export * from './useUserProfile';
