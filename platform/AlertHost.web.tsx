import { useState, useSyncExternalStore } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import type { AlertButton, AlertHostProps } from './alert.types';
import { alert } from './alert.web';
import { PressGuard } from './PressGuard';

const OK: AlertButton = { text: 'OK' };

/** Draws the browser's alerts, one after another, above everything else. */
export function AlertHost({ textStyle, boldStyle }: AlertHostProps) {
  const question = useSyncExternalStore(alert.subscribe, alert.getFirst);
  const [hasAsked, setHasAsked] = useState(false);
  if (question && !hasAsked) setHasAsked(true);
  // The second of two quick presses on its button would reach what lay under it.
  if (!question) return hasAsked && <PressGuard />;
  const { title, message, buttons = [OK], onDismiss } = question;

  function close(andThen?: () => void) {
    alert.removeFirst();
    andThen?.();
  }
  const dismiss = onDismiss && (() => close(onDismiss));

  return (
    <Modal transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.screen}>
        {/* No button: the focus has to begin with those in the box. */}
        <View style={styles.cover} {...{ onClick: dismiss }} />
        <View role="alertdialog" aria-label={title || message} style={styles.box}>
          {title ? <Text style={[styles.title, boldStyle]}>{title}</Text> : null}
          {message ? <Text style={[styles.message, textStyle]}>{message}</Text> : null}
          <View style={styles.buttons}>
            {buttons.map(({ text, style = 'default', onPress }) => (
              <Pressable key={text} role="button" style={styles.button} onPress={() => close(onPress)}>
                <Text style={[styles.buttonText, styles[style], boldStyle]}>{text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
        <PressGuard />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: '#00000066', cursor: 'auto' },
  box: {
    width: '100%',
    maxWidth: 320,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    padding: 24,
    paddingBottom: 12,
  },
  title: { fontSize: 18, lineHeight: 24, fontWeight: '600', color: '#191C1D', marginBottom: 8 },
  message: { fontSize: 16, lineHeight: 22, color: '#191C1D' },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: 16,
    marginRight: -12,
  },
  button: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  buttonText: { fontSize: 16, fontWeight: '600' },
  default: { color: '#007A9C' },
  cancel: { color: '#5E5E69' },
  destructive: { color: '#B21F24' },
});
