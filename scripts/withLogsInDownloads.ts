import type { ConfigPlugin } from 'expo/config-plugins';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

/** Without this, Android 10 lets nobody save the log files to the phone's downloads, whatever the customer allows. */
const withLogsInDownloads: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    attributes['android:requestLegacyExternalStorage'] = 'true'; // older and newer versions take no notice
    return project;
  });

export default withLogsInDownloads;
