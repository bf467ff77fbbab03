/*
 * Lists the plans of the chosen car under its card and hands a press on one to choose from
 * useRentModelTariffList. A problem with the loading takes the whole screen; while the plans are
 * undefined a loading part stands on the page, and an empty list gets its own message.
 * Neighbouring plans of equal length share one centred heading, so the order of the array decides
 * where headings appear.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import { Icon } from '@/shared/Icon';
import { Loading } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { CarInfo } from '../CarInfo';
import { PlanCard } from '../PlanCard';
import { useChosenCar } from '../useChosenCar';
import { PromotionLine } from './PromotionLine';
import { useRentModelTariffList } from './useRentModelTariffList';

/** The plans of the chosen car, and what a faithful customer gets on top. */
export function RentModelTariffList() {
  const { getLocale } = useLocale();
  const car = useChosenCar();
  const { tariffs, loading, promotion, choose } = useRentModelTariffList();
  // The number and its noun are joined by a no-break space, so they stay on one line; declOfNum
  // picks the form of the noun that fits the number.
  const printTerm = (months: number) =>
    `${getLocale('the_subscription_period')} ${months}${NBSP}${declOfNum(months, getLocalizedDeclMonths())}`;

  if (loading.problem) return <Loading {...loading} />;
  // A heading appears only where the length differs from that of the plan before: 6, 6, 12 give
  // headings at places 0 and 2, but 6, 12, 6 would give three. At place 0 the plan before is
  // undefined, so the first plan gets a heading whenever its length is above 0. The place in the
  // key keeps plans with the same priceType apart.
  return (
    <Page contentContainerStyle={styles.page}>
      {car && <CarInfo {...car} />}
      {!tariffs && <LoadingPart {...loading} />}
      {tariffs?.length === 0 && <EmptyList locale="no_offers" />}
      {tariffs?.map((tariff, place) => (
        <Fragment key={`${tariff.priceType}_${place}`}>
          {tariff.pricePeriodTypeSize > 0 &&
            tariff.pricePeriodTypeSize !== tariffs[place - 1]?.pricePeriodTypeSize && (
              <TextVelmora look="text" position="center">
                {printTerm(tariff.pricePeriodTypeSize)}
              </TextVelmora>
            )}
          <PlanCard plan={tariff} totalLabel="totalMileageLimit" onPress={() => choose(tariff)}>
            {promotion?.benefits?.length ? (
              <PromotionLine promotion={promotion} priceType={tariff.priceType} />
            ) : (
              <View style={styles.chevron}>
                <Icon of={ChevronRight} size={20} color={APP_COLORS.GREY} />
              </View>
            )}
          </PlanCard>
        </Fragment>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(12), paddingTop: 0 },
  chevron: { alignItems: 'flex-end' },
});
