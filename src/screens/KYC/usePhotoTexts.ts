/*
 * Holds the wording of the photo steps in English and Russian, and hands a screen all of it in one
 * language. The hook reads the current language and reduces each pair of the table to a single
 * string under the same key. No numbers are passed in, so whoever shows `ready` has to fill in its
 * count and total.
 */
import type { TextPairs } from '@/base/locales/TextPairs';
import { pickText, useLocale } from '@packages/localisation';

/**
 * `satisfies` checks the entries against TextPairs and still keeps their own keys. With a type
 * annotation in its place, PhotoText would get the keys of TextPairs instead of these.
 */
const texts = {
  passport: {
    en: 'Open your passport at the page with the photo and fit both pages into the frame.',
    ru: 'Откройте паспорт на странице с фото и поместите весь разворот в рамку.',
  },
  registration: {
    en: 'Open your passport at the registration stamp and fit both pages into the frame.',
    ru: 'Откройте паспорт на странице с пропиской и поместите весь разворот в рамку.',
  },
  licenseFront: {
    en: 'Fit the side of your driver’s license with the photo into the frame.',
    ru: 'Поместите в рамку лицевую сторону водительского удостоверения.',
  },
  licenseBack: {
    en: 'Turn your driver’s license over and fit the back into the frame.',
    ru: 'Переверните удостоверение и поместите в рамку обратную сторону.',
  },
  selfie: {
    en: 'Hold your passport open at the photo, below your face.',
    ru: 'Держите паспорт, открытый на странице с фото, под лицом.',
  },
  ready: { en: '{{count}} of {{total}} ready', ru: 'Готово {{count}} из {{total}}' },
  check: {
    en: 'Is everything in the picture and easy to read?',
    ru: 'Всё попало в кадр и легко читается?',
  },
  retake: { en: 'Retake', ru: 'Переснять' },
  accept: { en: 'Accept', ru: 'Принять' },
  shoot: { en: 'Take the photo', ru: 'Сделать фото' },
  flash: { en: 'Flash', ru: 'Вспышка' },
  switchCamera: { en: 'Switch the camera', ru: 'Сменить камеру' },
  noCamera: {
    en: 'We found no camera. Please continue on a phone that has one.',
    ru: 'Камера не найдена. Продолжите на телефоне с камерой.',
  },
  notKept: {
    en: 'The photo was not saved. Free up some space on your phone and take it again.',
    ru: 'Фото не сохранилось. Освободите место в памяти телефона и сделайте снимок ещё раз.',
  },
  notAccepted: {
    en: 'The photos were not accepted. Try again, or retake the ones that are hard to read.',
    ru: 'Фотографии не приняты. Попробуйте ещё раз или переснимите те, что плохо читаются.',
  },
} satisfies TextPairs;

/**
 * Follows the table by itself: a new entry is a valid key at once, and the uses of a removed one
 * become type errors.
 */
export type PhotoText = keyof typeof texts;

/** What is said while photos are taken, in the customer's language. */
export function usePhotoTexts(): Record<PhotoText, string> {
  const { lang } = useLocale();
  // Object.fromEntries forgets which keys it was given, so the cast brings them back; it holds
  // because the entries are mapped one to one. Nothing here promises the same record on the next
  // render, so an effect should depend on a single text.
  return Object.fromEntries(
    Object.entries(texts).map(([key, pair]) => [key, pickText(pair, lang)]),
  ) as Record<PhotoText, string>;
}
