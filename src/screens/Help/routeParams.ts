/**
 * Merges the parameters of the help screens into React Navigation's global list, which types
 * navigation by screen name.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Doc: { title: string; text: string } | undefined;
      DocAsync: { enum: string } | undefined;
      SOS: undefined;
      CarAccidentActions: undefined;
      Faq: undefined;
      FaqList: undefined;
      FaqQuestions: { title: string; categoryId: number };
      OpenLink: { url: string; title?: string };
      OpenVideoLink: { url: string; title?: string };
    }
  }
}

/**
 * Makes this a module, which `declare global` requires.
 */
export {};
