/*
 * Two separate effects, both idle outside a production release: one turns collection on after the
 * session timeout is set, the other follows the customer's id.
 */
import { useEffect } from 'react';

import { isProductionEnvironment } from '@/base/environment';
import { isReleaseBuild } from '@/base/isReleaseBuild';
import { useAppSelector } from '@/store/useAppSelector';
import { md5 } from '@platform/digests';
import { firebaseAnalytics } from '@platform/firebaseAnalytics';

const isReporting = isReleaseBuild && isProductionEnvironment;

/** Sets Firebase Analytics up, which knows customers by a digest of their id. Draws nothing. */
export function Init() {
  const userId = useAppSelector(({ profile }) => profile.userId);

  useEffect(() => {
    if (isReporting)
      void firebaseAnalytics.setSessionTimeout(60_000).then(() => firebaseAnalytics.setEnabled(true));
  }, []);

  useEffect(() => {
    // A missing id is sent as null, which clears the one set before.
    if (isReporting) void firebaseAnalytics.setUserId(userId ? md5(String(userId)) : null);
  }, [userId]);

  return null;
}
