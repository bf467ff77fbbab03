import { settings } from '@platform/settings';

/** `titleLocale` is the locale key of the title, `url` leads to a web page or a PDF file. */
export type DocumentLink = { titleLocale: string; url: string };

const document = (titleLocale: string, path: string): DocumentLink => ({
  titleLocale,
  url: settings.DOCUMENTS_URL + path,
});

export const DOCUMENTS = {
  PRIVACY_URL: document('privacy_policy', 'privacy'),
  AGREEMENT_URL: document('terms_of_use', 'agreement'),
  CONSENT_URL: document('enter_phone_next_text_pt2', 'consent'),
  CONSENT_URL_DOCUMENT: document('consent_personal_data_processing', 'consent'),
  CONTRACTORS_URL: document('contractors_list', 'contractors.pdf'),
  TYPICAL_RENT_CONTRACT_FREEDOM: document('typical_rent_contract_freedom', 'contract-freedom.pdf'),
  TYPICAL_RENT_CONTRACT_COUNTRY: document('typical_rent_contract_country', 'contract-country.pdf'),
  TYPICAL_RENT_CONTRACT_VAVOVA: document('typical_rent_contract_vavova', 'contract-vavova.pdf'),
  TYPICAL_RENT_CONTRACT_VOZODERED: document('typical_rent_contract_vozodered', 'contract-vozodered.pdf'),
  RULES_KILOMETERS: document('rules_kilometers', 'rules-kilometers.pdf'),
  ADDITIONAL_AGREEMENT_KILOMETERS: document('additional_agreement_kilometers', 'agreement-kilometers.pdf'),
  PRIORITY_RENT: document('rules_of_loyalty_program', 'loyalty-rules.pdf'),
  LOYALITY_PROGRAM_2_1: document('loyalty_program_2_1', 'loyalty-program-2-1.pdf'),
  ADDITIONAL_DRIVER: document('additional_driver_rules', 'additional-driver.pdf'),
};

export const DOCUMENTS_PROMOTIONS = {
  PRIORITY_RENT: { titleLocale: 'priority_rent', url: DOCUMENTS.PRIORITY_RENT.url },
  // "#pdf" makes the document screen show it as a PDF file.
  NEW_YEAR_GAME: document('new_year_2021_title', 'new-year-game.pdf#pdf'),
  /** The page of the partner who gives the game's prizes. */
  NEW_YEAR_GAME_PARTNER: document('promotion_title', 'new-year-game-partner'),
};
