/*
 * Stacks one item for each plan, or a text when there are no offers.
 */
import { StyleSheet, View } from 'react-native';

import type { TariffPlan } from '@/api/catalog';
import { EmptyList } from '@/shared/pages/EmptyList';
import { scaleHorizontal } from '@packages/scaling';

import { RentModelTariffSectionItem } from './RentModelTariffSectionItem';

/**
 * Items are keyed by position, so after a change of the list React matches them by place, not by
 * plan.
 */
export const RentModelTariffSection = ({ tariffs }: { tariffs: TariffPlan[] }) => (
  <View style={styles.section}>
    {tariffs.length === 0 && <EmptyList locale="no_offers" />}
    {tariffs.map((tariff, index) => (
      <RentModelTariffSectionItem key={`tariff-section-item-${index}`} {...tariff} />
    ))}
  </View>
);

const styles = StyleSheet.create({ section: { gap: scaleHorizontal(12) } });
