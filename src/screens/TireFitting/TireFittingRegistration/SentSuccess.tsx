/*
 * Reports the sign-up to analytics and tells the customer what follows, leaving the way on to
 * `onClose`.
 */
import { useEffect } from 'react';

import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { InfoRow } from '../InfoRow';
import { SUCCESS_SENT_INFO } from '../infoRows';
import { ServicePicture } from '../ServicePicture';

/** The dealership has the request. */
export function SentSuccess({ onClose }: { onClose: () => void }) {
  // The empty list ties the event to mounting, not to redraws. `void` keeps its result from being
  // taken for a cleanup function.
  useEffect(() => void APP_ANALYTIC_EVENTS.tire_service_signedup(), []);
  return (
    <Page title="application_sent" bottom={<StepButton locale="continue" onPress={onClose} />}>
      <ServicePicture />
      {SUCCESS_SENT_INFO.map((info) => (
        <InfoRow key={info.textLocale} {...info} />
      ))}
    </Page>
  );
}
