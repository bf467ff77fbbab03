/*
 * Explains why an extension is refused and offers a way out. Debts lead to paying them off, while
 * other refusals show the message of the service, or a general text if there is none, with a
 * button to support.
 */
import { useNavigation } from '@react-navigation/native';

import { DEBTS_EXIST } from '@/api/prolongation';
import type { ProlongationRefusal } from '@/api/prolongation';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { usePayOff } from '@/shared/usePayOff';
import { pickText, useLocale } from '@packages/localisation';

/** Why a subscription can't get longer now, and who can help. */
export function NoExtension({ refusal }: { refusal?: ProlongationRefusal }) {
  const navigation = useNavigation();
  const { getLocale, lang } = useLocale();
  // The code may come as a string, hence the conversion. A missing one becomes NaN, which equals
  // nothing.
  if (Number(refusal?.code) === DEBTS_EXIST) return <DebtsFirst />;
  return (
    <MessagePage
      picture={<HandHoldingPhone />}
      titleText={
        (refusal?.message && pickText(refusal.message, lang)) || getLocale('subscription_extend_error_1')
      }
      why="subscription_extend_error_2"
      bottom={<StepButton locale="call_to_support" onPress={() => navigation.navigate('SOS')} />}
    />
  );
}

/**
 * A component of its own, so that `usePayOff` runs just when there are debts.
 */
function DebtsFirst() {
  const { payOffText, payOff, isLooking } = usePayOff();
  return (
    <MessagePage
      picture={<HandHoldingPhone />}
      title="seems_you_have_debt"
      why="you_have_debt_to_prolongation"
      bottom={<StepButton locale={payOffText} pending={isLooking} onPress={payOff} />}
    />
  );
}
