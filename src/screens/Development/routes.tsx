import { lazy, Suspense } from 'react';

import { header } from '@/shared/header/header';

/** In a file of its own, which the browser loads when the page is first opened: it draws with every library. */
const Development = lazy(async () => ({ default: (await import('./Development')).Development }));

const DevelopmentPage = () => (
  <Suspense>
    <Development />
  </Suspense>
);

/** The page of shared elements. Builds for customers have neither the route nor its code. */
export const developmentRoutes =
  __DEV__ || process.env.EXPO_PUBLIC_PHONE_CONTROL === '1'
    ? {
        Development: {
          getComponent: () => DevelopmentPage,
          options: header(undefined, { title: 'Development', home: true }),
        },
      }
    : {};
