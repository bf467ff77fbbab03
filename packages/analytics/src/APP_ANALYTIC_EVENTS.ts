import { trackEvent } from './trackEvent';
import type { EventValue } from './trackEvent';

/** A function that takes the event's values in the order of their names. Nobody waits for it. */
const event =
  <Names extends string[]>(eventName: string, ...names: Names) =>
  (...values: { [Index in keyof Names]?: EventValue }) =>
    trackEvent({
      eventName,
      eventValues: Object.fromEntries(names.map((name, index) => [name, values[index]])),
    });

/** Every event that the application reports. The names are agreed with the analysts, blanks and "_" included. */
export const APP_ANALYTIC_EVENTS = {
  // Start, routes, verification
  session_start: event('Session start'),
  session_end: event('Session end'),
  app_minimized: event('App minimized', 'screenName'),
  app_restored: event('App restored', 'screenName'),
  track_screen: event('Track screen', 'screenName', 'prevScreenName'),
  registration_started: event('Registration started', 'need_reupload_docs'),
  docs_checked: event('Docs checked'),
  scoring_not_completed: event('Scoring not completed'),
  scoring_completed: event('Scoring completed'),

  // Sign-in
  first_launch: event('First launch'),
  tutorial_launched: event('Tutorial launched'),
  tutorial_pressed: event('Tutorial pressed', 'option'),
  phone_number_entered: event('Phone number entered'),
  repeat_registration_code: event('Repeat registration code'),
  registration_code_done: event('Registration code done'),

  // Documents
  documents_upload_shown: event('Documents upload shown'),
  passport_1_uploaded: event('Passport 1 uploaded'),
  passport_2_uploaded: event('Passport 2 uploaded'),
  dr_license_1_uploaded: event('Dr_license 1 uploaded'),
  dr_license_2_uploaded: event('Dr_license 2 uploaded'),
  selfie_with_passport_uploaded: event('Selfie with passport uploaded'),
  scoring_in_process: event('Scoring in process'),
  docs_reupload_requested: event('Docs reupload requested'),
  email_entered: event('Email entered'),

  // Home, notification centre
  cities_popup_shown: event('Cities popup shown'),
  cities_popup_closed: event('Cities popup closed'),
  cities_popup_pressed: event('Cities popup pressed', 'city'),
  registration_pressed: event('Registration pressed'),
  chat_pressed: event('Chat pressed'),
  catalogue_page_shown: event('Catalogue page shown'),
  messages_open: event('Messages open'),
  chat_open: event('Chat open'),
  site_pressed: event('Site pressed'),
  payments_check: event('Payments check'),

  // Catalog
  model_chosen: event('Model chosen', 'model', 'tariff'),
  trim_chosen: event('Trim chosen'),
  catalogue_colour_chosen: event('Catalogue colour chosen'),
  loyalty_banner_shown: event('Loyalty banner shown'),
  loyalty_banner_pressed: event('Loyalty banner pressed'),

  // Booking
  freedom_chosen: event('Freedom chosen', 'period_months'),
  vavova_chosen: event('Vavova chosen', 'period_months'),
  country_chosen: event('Country chosen', 'period_days'),
  vozodered_chosen: event('Vozodered chosen', 'period_months'),
  period_chosen: event('Period chosen'),
  time_chosen: event('Time chosen'),
  dealer_chosen: event('Dealer chosen', 'dealer'),
  agreement_shown: event('Agreement shown'),
  agreement_accepted: event('Agreement accepted'),

  // Payments
  card_binded: event('Card binded'),
  freedom_purchased: event('Freedom purchased', 'model'),
  vavova_purchased: event('Vavova purchased', 'model'),
  country_purchased: event('Country purchased', 'model'),
  vozodered_purchased: event('Vozodered purchased', 'model'),
  freedom_success: event('Freedom success', 'model'),
  vavova_success: event('Vavova success', 'model'),
  country_success: event('Country success', 'model'),
  vozodered_success: event('Vozodered success', 'model'),
  all_cards: event('All cards'),
  payments_schedule: event('Payments schedule'),
  penalties: event('Penalties '),
  payments_history: event('Payments history'),
  pay_road: event('Pay road'),

  // Rent
  subscription_end_step_1: event('Subscription end_step 1'),
  early_cancellation_warning: event('Early cancellation warning', 'option'),
  second_driver_added: event('Second driver added'),
  second_driver_deleted: event('Second driver deleted'),

  // End of a rent
  rating_popup_shown: event('Rating popup shown'),
  rating_sent: event('Rating sent'),

  // Profile
  delete_data_pressed: event('Delete data pressed'),

  // Help
  claim_insurance: event('Claim insurance'),
  accident_how: event('Accident how'),
  popular_questions: event('Popular questions'),
  feedback_email: event('Feedback email'),

  // Tire fitting
  tire_service_pressed: event('Tire service pressed'),
  tire_service_signedup: event('Tire service signedup'),
  tire_service_closed: event('Tire service closed'),
  tire_service_reviewed: event('Tire service reviewed'),

  // Agreed with the analysts, but not reported yet
  tracking_request_shown: event('Tracking request shown'),
  tracking_request_answered: event('Tracking request answered', 'answer'),
  push_popup_shown: event('Push popup shown'),
  push_popup_pressed: event('Push popup pressed', 'answer'),
  documents_upload_completed: event('Documents upload completed', 'num'),
  promo_open: event('Promo open'),
  tariff_purchased: event('Tariff purchased'),
  delivery_accepted: event('Delivery accepted'),
  subscription_start: event('Subscription start'),
  subscription_end_step_2: event('Subscription end_step 2'),
  buy_screen_shown: event('Buy screen shown'),
  review_sent: event('Review sent'),
};
