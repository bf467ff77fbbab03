/** Shown where the remote configuration has no text. */
export const missingLocales = {
  header: { ru: 'Обновление', en: 'Update' },
  title: { ru: 'Пора обновиться', en: "It's time to update" },
  description: {
    ru: 'Для корректной работы необходимо обновить приложение до последней версии',
    en: 'To work correctly, you need to update the application to the latest version',
  },
  primary: { ru: 'Обновить', en: 'Update' },
  secondary: { ru: 'Напомнить позже', en: 'Remind Me Later' },
};
