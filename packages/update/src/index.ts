export * from './appUpdate.types';
export { EAppUpdateType } from './EAppUpdateType';
export { EProject } from './EProject';
export { isNewerVersion } from './isNewerVersion';
export { useRemoteConfig } from './useRemoteConfig';
