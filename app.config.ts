import type { ExpoConfig } from 'expo/config';

import manifest from './package.json';
import * as settings from './platform/settings.ts';
import { checkSettings } from './scripts/checkSettings.ts';

checkSettings(settings);

const id = 'example.velmora.carvesta';
const mapKey = process.env.EXPO_PUBLIC_GOOGLE_API ?? '';

const config: ExpoConfig = {
  name: 'Carvesta',
  slug: 'velmora-carvesta',
  scheme: 'carvesta',
  version: manifest.version,
  orientation: 'portrait',
  icon: './assets/app/icon.png',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  ios: {
    bundleIdentifier: id,
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST ?? './assets/firebase/GoogleService-Info.plist',
    infoPlist: {
      NSCameraUsageDescription: 'Камера нужна, чтобы сфотографировать документы и автомобиль.',
      ITSAppUsesNonExemptEncryption: false,
      UIBackgroundModes: ['remote-notification'],
    },
    entitlements: { 'aps-environment': 'production' },
  },
  android: {
    package: id,
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './assets/firebase/google-services.json',
    permissions: ['android.permission.CAMERA'],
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
        android: { packagingOptions: { pickFirst: ['lib/**/libc++_shared.so'] } },
      },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    './scripts/withFirebaseStart.ts',
    ['@react-native-firebase/messaging', { android: { notificationIcon: './assets/app/notification.png' } }],
    './scripts/withNotificationIcon.ts',
    ['react-native-maps', { androidGoogleMapsApiKey: mapKey, iosGoogleMapsApiKey: mapKey }],
    'expo-asset',
    'expo-font',
    'expo-image',
    ['expo-local-authentication', { faceIDPermission: 'Face ID открывает приложение вместо PIN-кода.' }],
    ['expo-location', { locationWhenInUsePermission: 'Место нужно, чтобы показать дорогу к автомобилю.' }],
    'expo-localization',
    'expo-secure-store',
    'expo-sharing',
    ['expo-splash-screen', { image: './assets/app/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF' }],
    'expo-status-bar',
    'expo-system-ui',
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'Так мы узнаём, что в приложении стоит улучшить.' },
    ],
    'expo-video',
    '@react-native-community/datetimepicker',
  ],
};

export default config;
