import {
  clearLicenseBackPhoto,
  clearLicenseFrontPhoto,
  clearPassportPhoto,
  clearRegistrationPhoto,
  clearSelfiePhoto,
  setLicenseBackPhoto,
  setLicenseFrontPhoto,
  setPassportPhoto,
  setRegistrationPhoto,
  setSelfiePhoto,
} from '@/store/profile/profileSlice';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** The five photos by which a customer proves who they are, in the order in which they are asked for. */
export const DOCUMENTS = [
  {
    entry: 'passportPhoto',
    caption: 'the_main_pivot_of_the_passport',
    camera: { title: 'passport_with_photo' },
    guide: { shape: 'spread', text: 'photo_hint_passport' },
    setPhoto: setPassportPhoto,
    clearPhoto: clearPassportPhoto,
    reportPhoto: APP_ANALYTIC_EVENTS.passport_1_uploaded,
  },
  {
    entry: 'licenseFrontPhoto',
    caption: 'the_front_side_drivers_license',
    camera: { title: 'driving_license_front' },
    guide: { shape: 'card', text: 'photo_hint_license_front' },
    setPhoto: setLicenseFrontPhoto,
    clearPhoto: clearLicenseFrontPhoto,
    reportPhoto: APP_ANALYTIC_EVENTS.dr_license_1_uploaded,
  },
  {
    entry: 'registrationPhoto',
    caption: 'the_spread_of_the_passport_with_residence_permit',
    camera: { title: 'passport_with_registration' },
    guide: { shape: 'wideSpread', text: 'photo_hint_registration' },
    setPhoto: setRegistrationPhoto,
    clearPhoto: clearRegistrationPhoto,
    reportPhoto: APP_ANALYTIC_EVENTS.passport_2_uploaded,
  },
  {
    entry: 'licenseBackPhoto',
    caption: 'back_of_drivers_license',
    camera: { title: 'driving_license_back' },
    guide: { shape: 'card', text: 'photo_hint_license_back' },
    setPhoto: setLicenseBackPhoto,
    clearPhoto: clearLicenseBackPhoto,
    reportPhoto: APP_ANALYTIC_EVENTS.dr_license_2_uploaded,
  },
  {
    entry: 'selfiePhoto',
    caption: 'selfie_with_the_main_razvorotom_passport',
    camera: { title: 'selfie_with_passport', showSwitchButton: true, type: 'front' },
    guide: { shape: 'selfie', text: 'photo_hint_selfie' },
    setPhoto: setSelfiePhoto,
    clearPhoto: clearSelfiePhoto,
    reportPhoto: APP_ANALYTIC_EVENTS.selfie_with_passport_uploaded,
  },
] as const;

export type VerificationDocument = (typeof DOCUMENTS)[number];
