/*
 * Shows the month that a Vavova subscription would gain and hands its length and price on to the
 * webview screen. The dates come from the route, the terms from the service, and nothing is
 * ordered here. Until an answer is there the page shows loading or its problem, and an answer
 * without terms becomes a refusal. On each return to the screen the terms are asked for again, so
 * debts that have been paid meanwhile no longer block it.
 */
import { StyleSheet } from 'react-native';

import { getTerms } from '@/api/prolongation';
import { monthsBetween } from '@/base/days';
import { VAVOVA_MONTH_MILEAGE } from '@/base/rents';
import type { ScreenProps } from '@/base/ScreenProps';
import { TARIFFS } from '@/base/tariffs';
import { StepButton } from '@/shared/buttons/StepButton';
import { Loading } from '@/shared/Loading';
import { Page } from '@/shared/pages/Page';
import { RowSeparator } from '@/shared/RowSeparator';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import { useOnReturn } from '@/shared/useOnReturn';
import { selectPromoBonusMileage } from '@/store/promotions/promotionsSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { findBand } from '../ExtendSubscribe/getMonths';
import { NoExtension } from '../NoExtension';
import { getNextMonth } from './getNextMonth';

/** The month by which a Vavova subscription gets longer. The terms come next. */
export function ExtendVavovaSubscribe({ navigation, route }: ScreenProps<'ExtendVavovaSubscribe'>) {
  const { currentDateStart, currentDateEnd } = route.params;
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const { lang } = useLocale();
  const mileages = useAppSelector(selectPromoBonusMileage);
  // A mileage of zero becomes undefined as well, otherwise the condition below would put a bare 0
  // among the children of the page.
  const bonusMileage = useKept(mileages?.[TARIFFS.VAVOVA.ID.toUpperCase()] || undefined); // once shown, it stays
  const { answer, reload, ...loading } = useAnswer(() => getTerms(vehicleID), [vehicleID]);
  useOnReturn(reload);

  // The hooks stand above these returns, since React needs the same hooks in each render.
  if (!answer) return <Loading {...loading} />;
  if (!answer.terms) return <NoExtension refusal={answer.refusal} />;
  // The present length in months, which is the new length less one, as `extendByMonths` expects
  // it. From 10 January to 10 April it is 3, and the price is that of month 4. Without a band for
  // that month the price stays undefined and the customer can still go on.
  const period = Math.round(monthsBetween(currentDateStart, currentDateEnd));
  const price = findBand(answer.terms, period + 1)?.price;

  const onMainButtonPress = () =>
    navigation.navigate('ExtendSubscribeWebview', {
      tariff: TARIFFS.FREEDOM.ID, // a Vavova subscription is extended like any monthly one
      period,
      price,
    });

  return (
    <Page
      bottom={
        <>
          <StepButton locale="continue" onPress={onMainButtonPress} />
          <StepButton kind="out" locale="decline" onPress={navigation.goBack} />
        </>
      }
    >
      <RowSeparator locale="extension_period" />
      <TextVelmora look="blockTitle" position="center">
        {getNextMonth(currentDateStart, currentDateEnd, lang)}
      </TextVelmora>
      {bonusMileage && (
        <BonusMileageLabel
          bonusMileage={bonusMileage}
          oldMileage={VAVOVA_MONTH_MILEAGE}
          style={styles.mileage}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ mileage: { justifyContent: 'center' } });
