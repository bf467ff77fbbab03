/*
 * Lists the playable cars as a group of radio buttons and reports one of them. A press on a row
 * only marks it; the caller hears of the car when the button below confirms it. Closing the dialog
 * reports nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ActiveDriving } from '@/api/driving';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { SelectCarItem } from './SelectCarItem';

/**
 * The caller opens this for two or more cars; a single one is taken without asking.
 */
type NewYearGameSelectCarModalProps = {
  availableSessions: ActiveDriving[];
  onSelectCar: (vehicleId: number) => void;
  onClose: () => void;
};

/** Several rented cars may play: one of them has to be chosen. */
export function NewYearGameSelectCarModal({
  availableSessions,
  onSelectCar,
  onClose,
}: NewYearGameSelectCarModalProps) {
  const { getLocale } = useLocale();
  // Nothing is chosen at first, so the button stays disabled until a row is pressed. The mark is
  // kept as an id and compared with each row, which allows one chosen car at a time.
  const [selected, setSelected] = useState<number>();
  return (
    <ModalWindow
      modalVisible
      modalClose={onClose}
      title={getLocale('select_car')}
      Content={() => (
        <View role="radiogroup" style={styles.list}>
          {availableSessions.map((session) => (
            <SelectCarItem
              key={session.vehicle_id}
              {...session}
              selected={session.vehicle_id === selected}
              onSelect={() => setSelected(session.vehicle_id)}
            />
          ))}
        </View>
      )}
      buttonText={getLocale('choose')}
      disabled={!selected}
      onButtonPress={() => selected && onSelectCar(selected)}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: scaleHorizontal(8), marginTop: scaleHorizontal(4) } });
