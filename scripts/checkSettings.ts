import { existsSync } from 'node:fs';

import type * as Settings from '../platform/settings.ts';

const firebaseFiles = ['GOOGLE_SERVICES_JSON', 'GOOGLE_SERVICES_PLIST'];

/** Builds for ourselves do without: empty maps, no messages, no statistics. The stores take each number once. */
const neededByCustomers = [
  'EXPO_PUBLIC_GOOGLE_API',
  'EXPO_PUBLIC_APPMETRIKA_APIKEY',
  ...firebaseFiles,
  'BUILD_NUMBER',
];

/** Ends a build that was given a setting with a fault: the application would quietly do without. */
export function checkSettings({ settings, settingFaults }: typeof Settings) {
  const { env } = process;
  // Expo reads its configuration again while it builds, and has added variables of its own by then.
  if (env.EXPO_PUBLIC_PROJECT_ROOT) return;

  const faults = [...settingFaults];
  for (const name of Object.keys(env))
    if (/^EXPO_PUBLIC_(?!PHONE_CONTROL$)/.test(name) && !(name.replace('EXPO_PUBLIC_', '') in settings))
      faults.push(`${name} is no setting: platform/settings.ts has them all.`);
  for (const name of firebaseFiles)
    if (env[name] && !existsSync(env[name])) faults.push(`${name} names no file.`);
  if (env.BUILD_NUMBER && !/^[1-9]\d*$/.test(env.BUILD_NUMBER))
    faults.push('BUILD_NUMBER is no whole number from 1 on.');

  const { API_URL, BASE_URL, STAGE_URL, DEV_URL } = settings;
  if (env.EXPO_PUBLIC_API_URL && ![BASE_URL, STAGE_URL, DEV_URL].includes(API_URL))
    faults.push('EXPO_PUBLIC_API_URL has to be the same as EXPO_PUBLIC_BASE_URL, …STAGE_URL or …DEV_URL.');
  if (API_URL === BASE_URL)
    for (const name of neededByCustomers)
      if (!env[name]) faults.push(`${name} is missing: a build for customers needs it.`);

  if (!faults.length) return;
  const error = new Error(faults.join('\n'));
  error.stack = undefined; // would hide these sentences
  throw error;
}
