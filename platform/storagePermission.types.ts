export type StoragePermissionReason = {
  title: string;
  message: string;
  buttonNeutral: string;
  buttonNegative: string;
  buttonPositive: string;
};

/** Android's right to write to the folders that all applications share. Granted at once elsewhere. */
export type StoragePermission = {
  isGranted(): Promise<boolean>;
  request(reason: StoragePermissionReason): Promise<boolean>;
};
