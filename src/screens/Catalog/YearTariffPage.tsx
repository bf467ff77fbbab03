import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type YearTariffPageProps<Tariff> = {
  /** What stands above the plans. */
  children?: ReactNode;
  /** Absent until they have come. */
  tariffs?: Tariff[];
  loading: LoadingProps;
  /** Its card, with a key. */
  renderTariff: (tariff: Tariff, index: number) => ReactNode;
};

/** The plans of a subscription for a year. */
export function YearTariffPage<Tariff>({
  children,
  tariffs,
  loading,
  renderTariff,
}: YearTariffPageProps<Tariff>) {
  if (loading.problem) return <Loading {...loading} />;
  return (
    <Page contentContainerStyle={[styles.page, Boolean(children) && styles.filledTop]}>
      {children}
      <TextVelmora
        font="VelmoraSansHeadRegular"
        size={18}
        lineHeight={24}
        position="center"
        locale="the_subscription_period_of_12_months"
      />
      {!tariffs && <LoadingPart {...loading} />}
      {tariffs?.length === 0 && <EmptyList locale="no_offers" />}
      {tariffs?.map(renderTariff)}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(16) },
  // What stands there brings its own distance to the header.
  filledTop: { paddingTop: 0 },
});
