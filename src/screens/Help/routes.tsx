import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const helpRoutes = {
  Doc: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(undefined, { title: route.params.title }),
  },
  DocAsync: {
    getComponent: () => ScreenPlaceholder,
    options: header(), // the document brings its own title
  },
  SOS: {
    getComponent: () => ScreenPlaceholder,
    options: header('help'),
  },
  CarAccidentActions: {
    getComponent: () => ScreenPlaceholder,
    options: header('action_car_accident'),
  },
  Faq: {
    getComponent: () => ScreenPlaceholder,
    options: header('frequently_asked_questions', { home: true }),
  },
  FaqList: {
    getComponent: () => ScreenPlaceholder,
    options: header('help', { home: true }),
  },
  FaqQuestions: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(route.params?.title, { home: true }),
  },
  OpenLink: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(undefined, { title: route.params?.title, home: true }),
  },
  OpenVideoLink: {
    getComponent: () => ScreenPlaceholder,
    options: ({ route }) => header(undefined, { title: route.params?.title }),
  },
} satisfies RouteTable;
