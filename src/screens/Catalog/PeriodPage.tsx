/*
 * Lays out the period cards under the chosen car and leaves to its caller how each one looks and
 * what a press does. A loading problem replaces the whole page, whereas a running request fills
 * only the place of the cards, with hint and car already in view. Once the answer is there, its
 * isBlocked flag brings up the disclaimer and is passed to getLook for each period.
 */
import { StyleSheet, View } from 'react-native';

import type { PeriodPlan } from '@/api/catalog';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { CarInfo } from './CarInfo';
import { PeriodCard } from './PeriodCard';
import type { PeriodCardProps } from './PeriodCard';
import { RentGoingDisclaimer } from './RentGoingDisclaimer';
import { useChosenCar } from './useChosenCar';
import { useReturnToRent } from './useReturnToRent';

type PeriodPageProps = {
  /**
   * Undefined until loaded. An answer with no periods is a result of its own and shows
   * "no_offers".
   */
  answer?: { periods: PeriodPlan[]; isBlocked: boolean };
  loading: LoadingProps;
  /** How a period stands. All are disabled while a rent is in the way. */
  getLook: (period: PeriodPlan, isBlocked: boolean) => Omit<PeriodCardProps, 'period' | 'onPress'>;
  onChosen: (period: PeriodPlan) => void;
};

/** How long the customer wants to keep the chosen car. */
export function PeriodPage({ answer, loading, getLook, onChosen }: PeriodPageProps) {
  const car = useChosenCar();
  const returnToRent = useReturnToRent();
  // Must stay below the hooks, since React needs the same hooks to run at each render.
  if (loading.problem) return <Loading {...loading} />;
  // Several plans may share a duration, so the key adds the position: two plans of 12 months at
  // the start become "12_0" and "12_1".
  return (
    <Page contentContainerStyle={styles.page}>
      {answer?.isBlocked && <RentGoingDisclaimer rentModelTariff onPress={returnToRent} />}
      <TextVelmora
        look="text"
        position="center"
        locale="you_can_always_increase_the_subscription_period_without_paying"
        style={styles.hint}
      />
      {car && <CarInfo {...car} />}
      {answer ? (
        <View style={styles.periods}>
          {answer.periods.map((period, index) => (
            <PeriodCard
              key={`${period.pricePeriod.duration}_${index}`}
              period={period}
              {...getLook(period, answer.isBlocked)}
              onPress={() => onChosen(period)}
            />
          ))}
        </View>
      ) : (
        <LoadingPart {...loading} />
      )}
      {answer?.periods.length === 0 && <EmptyList locale="no_offers" />}
    </Page>
  );
}

/**
 * Only rows have a gap. The space between two cards side by side is whatever their fixed widths
 * leave over.
 */
const styles = StyleSheet.create({
  page: { gap: 0, paddingTop: 0 },
  hint: { marginTop: scaleVertical(4), marginHorizontal: scaleHorizontal(32) },
  periods: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleHorizontal(10),
  },
});
