/*
 * Asks for a day in a modal with the browser's own date input, which holds the day as text like
 * "2024-05-03". The `Date` props are turned into such text for the field, its changes are kept in
 * state, and confirming joins the chosen day to the time of day of `value`. Nothing reaches
 * `onConfirm` before that press.
 */
import { useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import type { DatePickerDialogProps } from './DatePickerDialog.types';

/**
 * Cuts the day out of the ISO text, which is in UTC, so near midnight it can differ from the local
 * day. An absent limit stays undefined, and the field then has no `min` or `max`.
 */
const toDay = (date?: Date) => date?.toISOString().slice(0, 10);

/** The browser's own date field. */
export function DatePickerDialog({
  title,
  value,
  minimumDate,
  maximumDate,
  locale,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
}: DatePickerDialogProps) {
  const field = useRef<HTMLInputElement>(null);
  const [day, setDay] = useState(toDay(value));

  // With a `value` of 2024-05-03T10:30:00.000Z and the day 2024-06-01, `slice(10)` gives
  // "T10:30:00.000Z" and the result is 2024-06-01T10:30:00.000Z. The validity check comes first
  // because a cleared field leaves `day` empty, which would make an invalid date.
  function confirm() {
    // The field says by itself what is wrong with a day that was typed.
    if (field.current?.reportValidity()) onConfirm(new Date(day + value.toISOString().slice(10)));
  }
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.dialog}>
          <Text style={styles.title}>{title}</Text>
          <input
            ref={field}
            type="date"
            required
            lang={locale}
            aria-label={title}
            value={day}
            min={toDay(minimumDate)}
            max={toDay(maximumDate)}
            onChange={({ target }) => setDay(target.value)}
            style={{ font: 'inherit', height: 48 }}
          />
          <View style={styles.buttons}>
            <Pressable role="button" onPress={onCancel}>
              <Text style={styles.button}>{cancelText}</Text>
            </Pressable>
            <Pressable role="button" onPress={confirm}>
              <Text style={styles.button}>{confirmText}</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: '#00000050' },
  dialog: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: '#FFFFFF' },
  title: { fontSize: 17, fontWeight: '500', textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24 },
  button: { paddingVertical: 12, color: '#00AAD2', fontWeight: '700' },
});
