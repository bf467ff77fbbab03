import { header } from '@/shared/header';

/** The page of shared elements. Builds for customers have neither the route nor its code. */
export const developmentRoutes =
  __DEV__ || process.env.EXPO_PUBLIC_PHONE_CONTROL === '1'
    ? {
        Development: {
          getComponent: () => require('./DevelopmentScreen').DevelopmentScreen,
          options: header(undefined, { title: 'Development', home: true }),
        },
      }
    : {};
