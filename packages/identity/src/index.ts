export { connectIdentity } from './connectIdentity';
export * from './deviceId';
export { fetchHandler } from './fetchHandler';
export * from './identity.types';
export * from './netRouterAuth';
export * from './responseError';
export { SERVICES } from './SERVICES';
export {
  authGetAuthCode,
  authUserLogin,
  getAuthCode as VCTAuthGetAuthCode,
  userLogin as VCTAuthUserLogin,
} from './signInCalls';
export { refreshUserToken as VCTAuthRefreshUserToken, userLogout as VCTAuthUserLogout } from './tokenCalls';
