export const NavigationScreenTypes = {
  PROFILE_SCREEN: 'Profile',
  /** No route: the PIN screen that gets it as its way back begins the PIN set-up instead. */
  PIN_CODE_CREATE_SCREEN: 'CreatePinScreen',
  TIRE_FITTING_MAIN_SCREEN: 'TireFittingMain',
  TIRE_FITTING_WELCOME_SCREEN: 'TireFittingWelcome',
  TIRE_FITTING_DATE_SCREEN: 'TireFittingDate',
  TIRE_FITTING_TIME_SCREEN: 'TireFittingTime',
  TIRE_FITTING_REGISTRATION_SCREEN: 'TireFittingRegistration',
  TIRE_FITTING_FEEDBACK_SCREEN: 'TireFittingFeedback',
} as const;
