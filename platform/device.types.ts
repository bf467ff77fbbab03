export type Device = {
  platform: 'ios' | 'android' | 'web';
  systemName: string;
  systemVersion: string;
  manufacturer: string;
  brand: string;
  model: string;
  appName: string;
  /** "4.31.1" */
  appVersion: string;
  buildNumber: string;
  /** The application's id in the store. */
  packageName: string;
  /** The name that the owner gave the device. */
  getName(): Promise<string>;
  /** A GUID in lower case that stays the same, also across reinstalls. */
  getId(): Promise<string>;
};
