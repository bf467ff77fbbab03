/*
 * Shows one notice in a dialog with a single button. It keeps no state: the notice itself opens
 * the dialog, and the parent closes it by clearing the notice in onClose, which serves both the
 * button and a close request.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import type { CountryMapNotice } from './RentCountryMapContext';

/**
 * Null and undefined both mean that nothing is shown.
 */
type RentCountryMapModalProps = { notice?: CountryMapNotice | null; onClose: () => void };

/** Says why the customer can't go on, or what is missing. */
export function RentCountryMapModal({ notice, onClose }: RentCountryMapModalProps) {
  // Here needBack changes only the label of the button; leaving the map is left to onClose.
  return (
    <AlternativeModal
      visible={Boolean(notice)}
      primaryButtonText={notice?.needBack ? 'wrong_dates_button' : 'well'}
      onPrimaryButtonPress={onClose}
      onRequestClose={onClose}
    >
      <View style={styles.row}>
        {notice?.isWarning && <Icon of={TriangleAlert} size={38} color={APP_COLORS.ORANGE_LIGHT} />}
        <TextVelmora look="text" locale={notice?.localeText} style={styles.text} />
      </View>
    </AlternativeModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  text: { flex: 1 },
});
