/** The pages in order. `title` and `description` are locale keys. */
export const ONBOARDING_CONTENT = {
  version: 1,
  data: [
    {
      image: require('./pictures/bodies.webp') as number,
      title: 'onboarding_page_title_1',
      description: 'onboarding_page_description_1',
    },
    {
      image: require('./pictures/price.webp') as number,
      title: 'onboarding_page_title_2',
      description: 'onboarding_page_description_2',
    },
    {
      image: require('./pictures/bonus.webp') as number,
      title: 'onboarding_page_title_3',
      description: 'onboarding_page_description_3',
    },
  ],
} as const;

/**
 * Taken from the list itself, which is `as const`: `title` and `description` keep their exact keys
 * instead of widening to `string`, and a page added above belongs to the type at once.
 */
export type OnboardingPage = (typeof ONBOARDING_CONTENT.data)[number];
