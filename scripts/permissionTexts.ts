/**
 * Gives iOS the sentences it shows when it asks for a permission, as one flat object for English
 * and one for Russian. They are written by permission key with both languages side by side, and
 * regrouped by language once, when the module loads. The three location keys share this one
 * object, so new wording here changes all of them.
 */
const position = {
  en: 'Your location is needed to show you the way to the car.',
  ru: 'Геопозиция нужна, чтобы показать дорогу к автомобилю.',
};

// Apple also demands a reason for what only unused code of packages could ask for.
const reasons = {
  NSCameraUsageDescription: {
    en: 'The camera takes photos of your documents and of the car.',
    ru: 'Камера нужна, чтобы сфотографировать документы и автомобиль.',
  },
  NSFaceIDUsageDescription: {
    en: 'Face ID opens the app in place of your PIN.',
    ru: 'Face ID открывает приложение вместо PIN-кода.',
  },
  NSLocationAlwaysAndWhenInUseUsageDescription: position,
  NSLocationAlwaysUsageDescription: position,
  NSLocationWhenInUseUsageDescription: position,
  NSMicrophoneUsageDescription: {
    en: 'The microphone records the sound of a video.',
    ru: 'Микрофон нужен, чтобы записать видео со звуком.',
  },
  NSMotionUsageDescription: {
    en: 'Motion sensors tell which way up you hold the phone.',
    ru: 'Датчики движения подсказывают, как вы держите телефон.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'Access to your photos lets you attach one that you already have.',
    ru: 'Доступ к фото нужен, чтобы приложить готовый снимок.',
  },
  NSUserTrackingUsageDescription: {
    en: 'This shows us what to improve in the app.',
    ru: 'Так мы узнаём, что в приложении стоит улучшить.',
  },
};

/**
 * Keeps each key and picks one language from its pair: 'en' turns `NSFaceIDUsageDescription: { en,
 * ru }` into that key with the English sentence alone. A key added to `reasons` thus reaches both
 * languages.
 */
const inLanguage = (language: 'en' | 'ru') =>
  Object.fromEntries(Object.entries(reasons).map(([name, texts]) => [name, texts[language]]));

/** What an iPhone says when it asks the customer for a permission. */
export const permissionTexts = { en: inLanguage('en'), ru: inLanguage('ru') };
