import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const helpRoutes = {
  Doc: {
    getComponent: async () => ScreenPlaceholder,
    options: ({ route }) => header(undefined, { title: route.params.title }),
  },
  DocAsync: {
    getComponent: async () => ScreenPlaceholder,
    options: header(), // the document brings its own title
  },
  SOS: {
    getComponent: async () => ScreenPlaceholder,
    options: header('help'),
  },
  CarAccidentActions: {
    getComponent: async () => ScreenPlaceholder,
    options: header('action_car_accident'),
  },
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
  OpenVideoLink: {
    getComponent: async () => (await import('./OpenVideoLink/OpenVideoLink')).OpenVideoLink,
    options: ({ route }) => header(undefined, { title: route.params?.title }),
  },
} satisfies RouteTable;
