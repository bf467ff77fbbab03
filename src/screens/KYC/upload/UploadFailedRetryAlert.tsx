import { useEffect, useEffectEvent } from 'react';

import { useLocale } from '@packages/localisation';
import { alert } from '@platform/alert';

import type { UploadProblem } from './getUploadProblem';

type UploadFailedRetryAlertProps = {
  problem: UploadProblem;
  retryAction: () => void;
  /** Also called when the customer leaves the alert without a button. */
  cancelAction: () => void;
};

/** Raises the phone's alert once for as long as it stands in a screen. */
export function UploadFailedRetryAlert({ problem, retryAction, cancelAction }: UploadFailedRetryAlertProps) {
  const { getLocale } = useLocale();

  const raise = useEffectEvent(() =>
    alert.show({
      title: getLocale('something_went_wrong'),
      message: getLocale(problem),
      buttons: [
        { text: getLocale('retry'), onPress: retryAction },
        { text: getLocale('cancel'), style: 'cancel', onPress: cancelAction },
      ],
      onDismiss: cancelAction,
    }),
  );
  useEffect(() => raise(), []);
  return null;
}
