import { useState } from 'react';
import type { ReactNode } from 'react';

import type { AppUpdateLocalesInfo, AppUpdateVersionInfo, UpdateDesign } from './appUpdate.types';
import { EAppUpdateType } from './EAppUpdateType';
import type * as ForcedUpdateModule from './ForcedUpdate';

type ForcedUpdateWrapperProps = {
  children: ReactNode;
  /** What is said about the next version, if there is one. */
  versions?: AppUpdateVersionInfo;
  locales?: AppUpdateLocalesInfo;
  onPressUpdate: () => void;
  /** The customer has put the update off until the next start. */
  onPressUpdateLaterCb: () => void;
  customDesign?: UpdateDesign;
};

/** Shows the application, or in its place the update screen while an update is due. */
export function ForcedUpdateWrapper({
  children,
  versions,
  locales,
  onPressUpdate,
  onPressUpdateLaterCb,
  customDesign,
}: ForcedUpdateWrapperProps) {
  const [isPostponed, setPostponed] = useState(false);

  const { OPTIONAL_UPDATE, REQUIRED_UPDATE } = EAppUpdateType;
  const isDue = versions?.status === OPTIONAL_UPDATE || versions?.status === REQUIRED_UPDATE;
  if (!isDue || isPostponed) return children;

  function postpone() {
    setPostponed(true);
    onPressUpdateLaterCb();
  }

  // Few customers ever see this screen: its code is loaded for them alone.
  const { ForcedUpdate }: typeof ForcedUpdateModule = require('./ForcedUpdate');
  return (
    <ForcedUpdate
      versions={versions}
      locales={locales}
      onPressUpdate={onPressUpdate}
      onPressUpdateLater={postpone}
      customDesign={customDesign}
    />
  );
}
