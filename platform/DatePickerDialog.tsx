import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Button, Modal, Platform, StyleSheet, Text, View } from 'react-native';

import type { DatePickerDialogProps } from './DatePickerDialog.types';

/** Wheels for day, month and year. Android brings the whole dialog, in the system's language; iOS only the wheels. */
export const DatePickerDialog = Platform.OS === 'ios' ? IosDialog : AndroidDialog;

function AndroidDialog(props: DatePickerDialogProps) {
  return (
    <DateTimePicker
      mode="date"
      display="spinner"
      timeZoneName="UTC"
      title={props.title}
      value={props.value}
      minimumDate={props.minimumDate}
      maximumDate={props.maximumDate}
      positiveButton={{ label: props.confirmText }}
      negativeButton={{ label: props.cancelText }}
      onValueChange={(_event, date) => props.onConfirm(date)}
      onDismiss={props.onCancel}
    />
  );
}

function IosDialog({
  title,
  value,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  ...props
}: DatePickerDialogProps) {
  const [date, setDate] = useState(value);
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.dialog}>
          <Text style={styles.title}>{title}</Text>
          <DateTimePicker
            mode="date"
            display="spinner"
            themeVariant="light"
            timeZoneName="UTC"
            value={date}
            onValueChange={(_event, newDate) => setDate(newDate)}
            {...props}
          />
          <Button title={confirmText} onPress={() => onConfirm(date)} />
          <Button title={cancelText} onPress={onCancel} />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: '#00000050' },
  dialog: { padding: 16, borderRadius: 8, backgroundColor: '#FFFFFF' },
  title: { fontSize: 17, fontWeight: '500', textAlign: 'center' },
});
