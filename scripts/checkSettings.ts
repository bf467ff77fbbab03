import { existsSync } from 'node:fs';

import type * as Settings from '../platform/settings.ts';

const isLost = (name: string) => {
  const file = process.env[name];
  return file && !existsSync(file);
};

/** Ends a build that was given a setting with a fault: the application would quietly do without. */
export function checkSettings({ settings, settingFaults }: typeof Settings) {
  // Expo reads its configuration again while it builds, and has added variables of its own by then.
  if (process.env.EXPO_PUBLIC_PROJECT_ROOT) return;

  const isStranger = (name: string) =>
    /^EXPO_PUBLIC_(?!PHONE_CONTROL$)/.test(name) && !(name.replace('EXPO_PUBLIC_', '') in settings);
  const faults = [
    ...settingFaults,
    ...Object.keys(process.env)
      .filter(isStranger)
      .map((name) => `${name} is no setting: platform/settings.ts has them all.`),
    ...['GOOGLE_SERVICES_JSON', 'GOOGLE_SERVICES_PLIST']
      .filter(isLost)
      .map((name) => `${name} names no file.`),
  ];
  if (!faults.length) return;
  const error = new Error(faults.join('\n'));
  error.stack = undefined; // would hide these sentences
  throw error;
}
