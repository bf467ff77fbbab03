/*
 * Shows the inspection for the taken rent and leads on from it. The rent comes from `useTakenRent`
 * and is read again when the customer returns, so this screen can turn into the notice of a
 * cancelled rent. An organisation starts its session from here, while others go on to the
 * agreement. Giving up the car opens a dialog that offers a call to support and cancels nothing by
 * itself.
 */
import { useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedom, isTariffFreedomBusiness } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { callSupport } from '@/shared/callSupport';
import { ModalVC } from '@/shared/dialogs/ModalVC';
import { Loading } from '@/shared/Loading';
import { Page } from '@/shared/pages/Page';
import { useOnReturn } from '@/shared/useOnReturn';
import { useLocale } from '@packages/localisation';

import { RentIsOver } from '../RentIsOver';
import { useStartSession } from '../useStartSession';
import { useTakenRent } from '../useTakenRent';
import { Inspection } from './Inspection';

/** What to look at before the car is taken over. */
export function RentDamages({ navigation }: ScreenProps<'RentDamages'>) {
  const { getLocale } = useLocale();
  const { answer: driving, reload, ...loading } = useTakenRent();
  useOnReturn(reload);
  // `isStarting` marks the start button as pending while the request runs.
  const { run: start, isRunning: isStarting } = useStartSession();
  const [isRefusing, setIsRefusing] = useState(false);
  // 'over' is a truthy string, so it has to be caught before the check for a missing answer and
  // before `type_order` is read. The hooks stand above both returns to keep their order.
  if (driving === 'over') return <RentIsOver title="cancellation_done" />;
  if (!driving) return <Loading {...loading} />;

  const isOrg = isTariffFreedomBusiness(driving.type_order);
  // The damage map is offered when the tariff is neither of the two freedom kinds. With either of
  // them `Inspection` gets no button as its child.
  const hasDamageMap = !isOrg && !isTariffFreedom(driving.type_order);
  const close = () => setIsRefusing(false);
  return (
    <Page
      bottom={
        <>
          {isOrg ? (
            <StepButton locale="to_start_your_subscription" pending={isStarting} onPress={start} />
          ) : (
            <StepButton locale="continue" onPress={() => navigation.navigate('RentStartAgreement')} />
          )}
          <StepButton kind="out" locale="to_give_up_the_car" onPress={() => setIsRefusing(true)} />
        </>
      }
    >
      <Inspection isOrg={isOrg}>
        {hasDamageMap && (
          <StepButton
            kind="side"
            locale="damages_map"
            onPress={() => navigation.navigate('CarDamagesList')}
          />
        )}
      </Inspection>
      <ModalVC
        visible={isRefusing}
        title={getLocale('caption_early_sub_cancel')}
        message={getLocale('text_early_sub_cancel')}
        successBtn={{
          visible: true,
          text: getLocale('call_operator'),
          click: callSupport,
        }}
        cancelBtn={{ visible: true, text: getLocale('close'), click: close }}
        clickClose={close}
      />
    </Page>
  );
}
