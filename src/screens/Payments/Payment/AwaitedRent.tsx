import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ActiveDriving } from '@/api/driving';
import type { RouteParams } from '@/base/ScreenProps';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { askForPaidRent } from './askForPaidRent';
import type { PaidRent } from './askForPaidRent';

type AwaitedRentProps = {
  params: RouteParams['Payment'];
  rentsBefore: ActiveDriving[];
  /** The gateway has said so. Otherwise its answer was lost, and this only watches, unseen. */
  isPaid: boolean;
  onBooked: (rent: PaidRent) => void;
  /** An answer has told of no rent yet, or none came. */
  onMissing?: () => void;
};

/** Waits until the service has made a rent of the order. Whoever hears of it takes this away. */
export function AwaitedRent({ params, rentsBefore, isPaid, onBooked, onMissing }: AwaitedRentProps) {
  const { answer: rent, problem } = useAnswer(
    () => askForPaidRent(params, rentsBefore, isPaid),
    [params, rentsBefore, isPaid],
    { every: 2000 },
  );

  const report = useEffectEvent(() => {
    if (rent) onBooked(rent);
    else if (problem) onMissing?.();
  });
  useEffect(() => report(), [rent, problem]);

  if (!isPaid) return null;
  return (
    <View role="status" style={styles.page}>
      <View style={styles.half} />
      <AppActivityIndicator size="large" isExplained />
      <View style={styles.half}>
        <Explanation isOffline={problem === 'offline'} />
      </View>
    </View>
  );
}

/** Most rents come before anybody could read this. */
function Explanation({ isOffline }: { isOffline: boolean }) {
  const [locale, setLocale] = useState<LocaleKey>();
  useEffect(() => {
    const timers = [
      setTimeout(() => setLocale('payment_awaits_rent'), 2000),
      setTimeout(() => setLocale('payment_rent_is_late'), 60_000),
    ];
    return () => timers.forEach(clearTimeout);
  }, []);
  if (!locale) return null;
  return (
    <>
      <TextVelmora look="dialogTitle" locale="payment_received" position="center" />
      <TextVelmora look="text" locale={isOffline ? 'payment_awaits_network' : locale} position="center" />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: scaleHorizontal(16) },
  // The spinner stays in the middle when the words come.
  half: { flex: 1, gap: scaleHorizontal(8), paddingTop: scaleVertical(24) },
});
