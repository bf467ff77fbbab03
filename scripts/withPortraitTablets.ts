import type { ConfigPlugin } from 'expo/config-plugins';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

const property = {
  $: {
    'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
    'android:value': 'true',
  },
};

/** Without this, Android 16 turns and stretches the application on tablets and unfolded phones. */
const withPortraitTablets: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults), { property });
    return project;
  });

export default withPortraitTablets;
