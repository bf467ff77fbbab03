import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';

/** Stands at the root of the application, after everything that a toast may cover. */
export function ToastHost({ textStyle }: { textStyle?: TextStyle }) {
  const message = ({ text1 }: ToastConfigParams<unknown>) => (
    <View role="status" style={styles.box}>
      <Text style={[styles.text, textStyle]}>{text1}</Text>
    </View>
  );
  return <Toast config={{ message }} type="message" position="bottom" bottomOffset={64} />;
}

const styles = StyleSheet.create({
  box: {
    maxWidth: 340,
    borderRadius: 22,
    backgroundColor: '#191C1DE6',
    paddingHorizontal: 20,
    paddingVertical: 11,
  },
  text: { fontSize: 14, lineHeight: 20, color: '#FFFFFF', textAlign: 'center' },
});
