import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

export const helpRoutes = {
  // Only "Agreement" opens it, which nothing opens.
  Doc: {
    getComponent: async () => (await import('./Doc/Doc')).Doc,
    options: ({ route }) => header(undefined, { title: route.params?.title }),
  },
  // Nothing opens it: the documents that customers read have addresses, and open in "OpenLink".
  DocAsync: {
    getComponent: async () => (await import('./DocAsync/DocAsync')).DocAsync,
    options: header(), // the document brings its own title
  },
  SOS: {
    getComponent: async () => (await import('./SOS/SOS')).SOS,
    options: header('help'),
  },
  CarAccidentActions: {
    getComponent: async () => (await import('./CarAccidentActions/CarAccidentActions')).CarAccidentActions,
    options: header('action_car_accident'),
  },
  // Nothing opens these three: "SOS" leads to the questions on the web site.
  Faq: {
    getComponent: async () => (await import('./FaqList/FaqList')).FaqList,
    options: header('frequently_asked_questions', { home: true }),
  },
  FaqList: {
    getComponent: async () => (await import('./FaqList/FaqList')).FaqList,
    options: header('help', { home: true }),
  },
  FaqQuestions: {
    getComponent: async () => (await import('./FaqQuestions/FaqQuestions')).FaqQuestions,
    options: ({ route }) => header(route.params?.title, { home: true }),
  },

  OpenLink: {
    getComponent: async () => (await import('./OpenLink/OpenLink')).OpenLink,
    options: ({ route }) => header('documents', { title: route.params?.title || undefined, home: true }),
  },
  // Nothing opens it: films play within the pages that show them.
  OpenVideoLink: {
    getComponent: async () => (await import('./OpenVideoLink/OpenVideoLink')).OpenVideoLink,
    options: ({ route }) => header(undefined, { title: route.params?.title }),
  },
} satisfies RouteTable;
