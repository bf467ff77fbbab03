import { header } from '@/shared/header/header';

/** The page of shared elements. Builds for customers have neither the route nor its code. */
export const developmentRoutes =
  __DEV__ || process.env.EXPO_PUBLIC_PHONE_CONTROL === '1'
    ? {
        Development: {
          getComponent: async () => (await import('./Development')).Development,
          options: header(undefined, { title: 'Development', home: true }),
        },
      }
    : {};
