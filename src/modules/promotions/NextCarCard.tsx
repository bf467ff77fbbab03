/*
 * Draws one card for the next car, whatever its state: a heading, the printed car, an optional
 * sentence with a date, and the caller's own content below. It keeps no state and decides nothing.
 * PriorityRentIsBooked passes its buttons as children, RentPrioritySuccess passes none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PreBookedVehicle } from '@/api/client';
import { Quiet } from '@/shared/cards/Quiet';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { printCar } from './nextCar';

/**
 * `title` is a key that the heading translates, while `date` is printed as it comes, so the caller
 * translates it first.
 */
type NextCarCardProps = {
  title: LocaleKey;
  vehicle: PreBookedVehicle;
  /** A date that matters, in a sentence. */
  date?: string | false;
  /**
   * Comes after the facts, spaced by the card's own gap.
   */
  children?: ReactNode;
};

/** Tells what has become of the customer's next car. */
export const NextCarCard = ({ title, vehicle, date, children }: NextCarCardProps) => (
  <Quiet style={styles.card}>
    <TextVelmora font="VelmoraSansHeadMedium" size={18} lineHeight={20} role="heading" locale={title} />
    <View style={styles.facts}>
      <TextVelmora font="VelmoraSansHeadRegular" size={16} lineHeight={22}>
        {printCar(vehicle)}
      </TextVelmora>
      {date && <TextVelmora look="text">{date}</TextVelmora>}
    </View>
    {children}
  </Quiet>
);

const styles = StyleSheet.create({
  card: { gap: scaleHorizontal(12), padding: scaleHorizontal(16) },
  facts: { gap: scaleHorizontal(4) },
});
