/*
 * Lays out a question page: the vehicle band on top, then the title, then whatever rows the caller
 * passes as children. It keeps no state and knows nothing of the answers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SessionVehicle } from '@/api/driving';
import { Page } from '@/shared/pages/Page';
import { CarDamageTitle } from '@/shared/texts/CarDamageTitle';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { VehicleBand } from './VehicleBand';

/**
 * With null for the vehicle the band is left out, and the question stands alone.
 */
type DamageChoiceProps = { vehicle: SessionVehicle | null; title: LocaleKey; children: ReactNode };

/** A question about a new damage, with its answers as rows. The car stays in sight. */
export const DamageChoice = ({ vehicle, title, children }: DamageChoiceProps) => (
  <Page top={vehicle && <VehicleBand vehicle={vehicle} />} contentContainerStyle={styles.content}>
    <CarDamageTitle title={title} />
    <View>{children}</View>
  </Page>
);

const styles = StyleSheet.create({ content: { gap: scaleHorizontal(8), paddingTop: 0 } });
