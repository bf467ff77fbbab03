/** What the remote configuration says about a version. Only texts count. */
export const EAppUpdateType = {
  LATEST_VERSION: '0',
  OPTIONAL_UPDATE: '1',
  REQUIRED_UPDATE: '2',
} as const;
