/*
 * Lets an additional driver ask to be taken off the rent, and shows that the request was sent. The
 * button opens a dialog; its success is remembered in `askedIn`, which bridges the time until a
 * newly loaded record carries `isRemovingFromSession`. From then on the button is off and a card
 * explains.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Driving } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { scaleVertical } from '@packages/scaling';

import { AdditionalDriverDeleteSelfModal } from './AdditionalDriverDeleteSelfModal';
import { AdditionalDriverInfoCard } from './AdditionalDriverInfoCard';

/** An additional driver may ask to leave the rent. */
export function SelfRemoval({ driving }: { driving: Driving }) {
  const [isOpen, setIsOpen] = useState(false);
  /** The record for which the customer has asked: the next one says it by itself. */
  const [askedIn, setAskedIn] = useState<Driving>();

  // Compared by identity: a newer record is another object, so the memory ends with it. If that
  // record has no flag, the button can be pressed again.
  const isRemovingFromSession = driving.isRemovingFromSession || askedIn === driving;
  return (
    <View style={styles.block}>
      <StepButton
        locale={isRemovingFromSession ? 'request_been_sent' : 'delete_from_session'}
        disabled={isRemovingFromSession}
        onPress={() => setIsOpen(true)}
      />
      {isRemovingFromSession && <AdditionalDriverInfoCard locale="additional_driver_self_deleting_text" />}
      <AdditionalDriverDeleteSelfModal
        visible={isOpen}
        sessionId={driving._id}
        onRemoveYourSelfSuccess={() => setAskedIn(driving)}
        onRemoveYourSelf={() => setIsOpen(false)}
        onDismiss={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: scaleVertical(16),
    paddingVertical: scaleVertical(16),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
