import { useState } from 'react';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import { resolveAdditionalPeriodApplication } from '@/api/prolongation';
import type { AdditionalPeriodApplication } from '@/api/prolongation';
import { selectAdditionalPeriodApplications } from '@/store/additionalPeriodApplications/additionalPeriodApplicationsSlice';
import { fetchAdditionalPeriodApplications } from '@/store/additionalPeriodApplications/fetchAdditionalPeriodApplications';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';

import { closeDialog } from '../closeDialog';
import { AdditionalPeriodApplicationRequestModal } from './AdditionalPeriodApplicationRequestModal';

/** The service offers to extend a rent, on terms that it explains itself. */
export function AdditionalPeriodApplications({ modalName }: { modalName: string }) {
  const newest = useAppSelector(selectAdditionalPeriodApplications);
  const [answered, setAnswered] = useState<AdditionalPeriodApplication | null>(null);
  const [failedDecision, setFailedDecision] = useState<boolean>();
  const { lang } = useLocale();
  const dispatch = useAppDispatch();

  const application = answered ?? newest;

  async function resolve(isAccepted: boolean) {
    setAnswered(application);
    setFailedDecision(undefined);
    if (isGoodAnswer(await resolveAdditionalPeriodApplication(isAccepted))) {
      await dispatch(fetchAdditionalPeriodApplications());
      dispatch(closeDialog(modalName));
    } else {
      setAnswered(null);
      setFailedDecision(isAccepted);
    }
  }

  return (
    <AdditionalPeriodApplicationRequestModal
      modalName={modalName}
      title={pickText(application?.title ?? {}, lang)}
      text={pickText(application?.description ?? {}, lang)}
      html={pickText(application?.descriptionHtml ?? {}, lang)}
      pending={answered !== null}
      hasFailed={failedDecision !== undefined}
      primaryButtonText={failedDecision === false ? 'decline' : 'confirm'}
      onPrimaryButtonPress={() => resolve(failedDecision ?? true)}
      onSecondaryButtonPress={() => resolve(false)}
    />
  );
}
