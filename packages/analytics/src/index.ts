export { APP_ANALYTIC_EVENTS } from './APP_ANALYTIC_EVENTS';
export * from './pushToken';
export * from './trackEvent';
