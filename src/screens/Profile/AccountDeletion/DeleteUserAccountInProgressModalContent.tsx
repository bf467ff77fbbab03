/*
 * Shows one deletion ticket: its date, status and email, then what suits the status. CREATED adds
 * a line about the email notice, REJECTED adds two buttons, and with another status only the facts
 * and the drawing appear. It keeps no state: a new request is left to showModalOnRejectedRequest,
 * and the support button calls callSupport directly.
 */
import { StyleSheet, View } from 'react-native';

import type { DeletionTicket } from '@/api/accountDeletion';
import { formatDate } from '@/base/phoneTime';
import { StepButton } from '@/shared/buttons/StepButton';
import { callSupport } from '@/shared/callSupport';
import { Quiet } from '@/shared/cards/Quiet';
import { Fact } from '@/shared/rows/Fact';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { DeleteAccountRequestStatusBadge } from './DeleteAccountRequestStatusBadge';
import { DeletionPicture } from './DeletionPicture';
import { Hourglass } from './pictures/Hourglass';

type DeleteUserAccountInProgressModalContentProps = {
  /**
   * The caller renders this content only when there is a newest ticket, so it need not handle an
   * absent one.
   */
  activeDeletionRequest: DeletionTicket;
  /**
   * Reached only from the create_new_application button, so only while the status is REJECTED.
   */
  showModalOnRejectedRequest: () => void;
};

export function DeleteUserAccountInProgressModalContent({
  activeDeletionRequest: ticket,
  showModalOnRejectedRequest,
}: DeleteUserAccountInProgressModalContentProps) {
  // The status is compared with exact strings. A ticket without metadata or email keeps its row,
  // with an empty value.
  return (
    <>
      <View style={styles.group}>
        <Quiet>
          <Fact isInLine label="request_sent">
            {formatDate(ticket.createdAt)}
          </Fact>
        </Quiet>
        <Quiet>
          <Fact isInLine label="request_status" style={styles.status}>
            <DeleteAccountRequestStatusBadge ticket={ticket} />
          </Fact>
        </Quiet>
        <Quiet>
          <Fact isInLine labelText="Email: ">
            {ticket.metadata?.email ?? ''}
          </Fact>
        </Quiet>
      </View>
      {ticket.status === 'CREATED' && <TextVelmora look="text" locale="delete_email_notification" />}
      <DeletionPicture>
        <Hourglass />
      </DeletionPicture>
      {ticket.status === 'REJECTED' && (
        <View style={styles.group}>
          <StepButton kind="side" locale="call_to_support" isGestureHandlerNeeded onPress={callSupport} />
          <StepButton
            kind="out"
            locale="create_new_application"
            isGestureHandlerNeeded
            onPress={showModalOnRejectedRequest}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  group: { gap: scaleHorizontal(8) },
  status: { alignItems: 'center' },
});
