/*
 * Puts together the settings from which Expo makes the iOS, Android and web builds of one
 * application. The order matters: the settings are checked first, then the shared values are
 * worked out, and then one object hands them to both phone platforms and to the plugins. The build
 * number and the Firebase files can come from the environment, the version comes from the
 * manifest, and the map key and the API address come from `settings`.
 */
import type { ExpoConfig } from 'expo/config';

import manifest from './package.json';
import { settingFaults, settings } from './platform/settings.ts';
import { checkSettings } from './scripts/checkSettings.ts';
import { permissionTexts } from './scripts/permissionTexts.ts';

// Stands before the first use of `settings`, so a check that throws ends the run before a
// configuration exists.
checkSettings({ settings, settingFaults });

/**
 * Both phone platforms take this one string, and the two Firebase files have to be issued for it,
 * so a change here needs new files as well.
 */
const id = 'example.velmora.carvesta';
const mapKey = settings.GOOGLE_API;
/**
 * Has to be a whole number written as text: iOS takes it as it stands, Android through `Number`,
 * so "42" becomes `versionCode` 42 while "1.2.3" would become NaN. An empty variable counts as a
 * missing one.
 */
const buildNumber = process.env.BUILD_NUMBER || '1';

/**
 * The English permission texts go in twice: into `infoPlist` as the default for a phone in another
 * language, and into `locales` beside the Russian ones. They are spread first in `infoPlist`, so a
 * key written below them wins. Cleartext traffic hangs on the colon in 'http:', which an address
 * with `https:` doesn't match.
 */
const config: ExpoConfig = {
  name: 'Carvesta',
  slug: 'velmora-carvesta',
  scheme: 'carvesta',
  version: manifest.version,
  orientation: 'portrait',
  locales: { en: { ios: permissionTexts.en }, ru: { ios: permissionTexts.ru } },
  icon: './assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  ios: {
    bundleIdentifier: id,
    buildNumber,
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST || './assets/firebase/GoogleService-Info.plist',
    infoPlist: {
      ...permissionTexts.en,
      LSApplicationQueriesSchemes: ['itms-apps'], // the store, for packages that ask before they open a link
      ITSAppUsesNonExemptEncryption: false,
      UIBackgroundModes: ['remote-notification'],
    },
    entitlements: { 'aps-environment': 'production' },
  },
  android: {
    package: id,
    versionCode: Number(buildNumber),
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON || './assets/firebase/google-services.json',
    permissions: ['android.permission.CAMERA', 'android.permission.POST_NOTIFICATIONS'],
    // The template and packages ask for these, and nothing here needs them.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: { foregroundImage: './assets/app/icon-foreground.png', backgroundColor: '#0B2447' },
  },
  experiments: { chunking: { mode: 'granular' } }, // the other mode reads at the start what two features share
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging', 'RNFBRemoteConfig'],
        },
        android: {
          packagingOptions: { pickFirst: ['lib/**/libc++_shared.so'] },
          usesCleartextTraffic: settings.API_URL.startsWith('http:'), // the stand-in, in a release too
        },
      },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    './scripts/withFirebaseStart.ts',
    ['@react-native-firebase/messaging', { android: { notificationIcon: './assets/app/notification.png' } }],
    './scripts/withNotificationIcon.ts',
    './scripts/withPortraitTablets.ts',
    './scripts/withLogsInDownloads.ts',
    ['react-native-maps', { androidGoogleMapsApiKey: mapKey, iosGoogleMapsApiKey: mapKey }],
    'expo-asset',
    'expo-font',
    'expo-image',
    'expo-local-authentication',
    ['expo-location', { locationFullAccuracyPermission: false }], // an approximate position will do
    ['expo-localization', { supportedLocales: { ios: ['en', 'ru'] } }],
    'expo-secure-store',
    'expo-sharing',
    ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' }],
    'expo-status-bar',
    'expo-system-ui',
    'expo-tracking-transparency',
    'expo-video',
    '@react-native-community/datetimepicker',
  ],
};

export default config;
