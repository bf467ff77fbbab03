import type { ExpoConfig } from 'expo/config';

import manifest from './package.json';

const config: ExpoConfig = {
  name: 'Carvesta',
  slug: 'velmora-carvesta',
  version: manifest.version,
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  web: { bundler: 'metro', output: 'single' },
};

export default config;
