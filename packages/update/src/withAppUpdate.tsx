import type { ComponentType } from 'react';

import { EProject } from './EProject';
import { useRemoteConfig } from './useRemoteConfig';

export type AppUpdateProps = ReturnType<typeof useRemoteConfig>;

/** Tells a view what the remote configuration says about this application's version. */
export function withAppUpdate<Props extends AppUpdateProps>(View: ComponentType<Props>) {
  return function WithAppUpdate(props: Omit<Props, keyof AppUpdateProps> & Partial<AppUpdateProps>) {
    const appUpdate = useRemoteConfig({ project: EProject.VELMORA_CARVESTA });
    return <View {...({ ...appUpdate, ...props } as unknown as Props)} />;
  };
}
