/*
 * Draws one pressable row: its text, a badge for the first ticket if there is one, and a chevron.
 * It keeps nothing itself, since state and open both come from useAccountDeletion, where the press
 * chooses a sheet or starts a reload. Before the state has come the row is drawn without a badge
 * and can be pressed all the same.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { DeleteAccountRequestStatusBadge } from '../AccountDeletion/DeleteAccountRequestStatusBadge';
import type { AccountDeletion } from '../AccountDeletion/useAccountDeletion';

/**
 * Taken from the hook's own return type, so a change there shows here as a type error.
 */
type DeletionEntryProps = Pick<AccountDeletion, 'state' | 'open'>;

/** The quiet way to the deletion of the account, at the window's lower end. */
export const DeletionEntry = ({ state, open }: DeletionEntryProps) => (
  <Touchable style={styles.entry} onPress={open}>
    <TextVelmora look="secondLine" locale="delete_account" style={styles.text} />
    {state?.tickets[0] && <DeleteAccountRequestStatusBadge ticket={state.tickets[0]} />}
    <View style={styles.chevron}>
      <Icon of={ChevronRight} size={20} color={APP_COLORS.GREY} />
    </View>
  </Touchable>
);

/**
 * The automatic top margin takes up the free height above the row. It moves the row down only in a
 * column that is taller than its content.
 */
const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    minHeight: scaleHorizontal(56),
    marginTop: 'auto',
    paddingVertical: scaleHorizontal(8),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
  },
  text: { flex: 1 },
  // Its tip stands on the page's edge, whatever room the icon leaves round it.
  chevron: { marginRight: scaleHorizontal(-7) },
});
