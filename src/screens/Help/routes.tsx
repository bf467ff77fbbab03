import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const helpRoutes = {
  Doc: {
    getComponent: () => require('./Doc/DocScreen').DocScreen,
    options: ({ route }) => header(undefined, { title: route.params.title }),
  },
  DocAsync: {
    getComponent: () => require('./DocAsync/DocAsyncScreen').DocAsyncScreen,
    options: header(), // the document brings its own title
  },
  SOS: {
    getComponent: () => require('./SOS/SOSScreen').SOSScreen,
    options: header('help'),
  },
  CarAccidentActions: {
    getComponent: () => require('./CarAccidentActions/CarAccidentActionsScreen').CarAccidentActionsScreen,
    options: header('action_car_accident'),
  },
  Faq: {
    getComponent: () => require('./FaqList/FaqScreen').FaqScreen,
    options: header('frequently_asked_questions', { home: true }),
  },
  FaqList: {
    getComponent: () => require('./FaqList/FAQHelpListScreen').FAQHelpListScreen,
    options: header('help', { home: true }),
  },
  FaqQuestions: {
    getComponent: () => require('./FaqQuestions/FAQHelpListScreen').FAQHelpListScreen,
    options: ({ route }) => header(route.params?.title, { home: true }),
  },
  OpenLink: {
    getComponent: () => require('./OpenLink/OpenLinkScreen').OpenLinkScreen,
    options: ({ route }) => header(undefined, { title: route.params?.title, home: true }),
  },
  OpenVideoLink: {
    getComponent: () => require('./OpenVideoLink/OpenVideoLinkScreen').OpenVideoLinkScreen,
    options: ({ route }) => header(undefined, { title: route.params?.title }),
  },
} satisfies RouteTable;
