/*
 * Draws a floating button and, once it is pressed, a full-screen window with the log. The open
 * state and the search text live here, while `useLogs` supplies the records. Pressing the button
 * opens the window at once and starts the reading; the panel follows when `logs.sections` is
 * filled.
 */
import FlaskConical from 'lucide-react-native/icons/flask-conical';
import { useState } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { scaleHorizontal } from '@packages/scaling';
import { settings } from '@platform/settings';
import { ToastHost } from '@platform/ToastHost';

import { LOG_COLORS } from './viewer/LOG_COLORS';
import { LogPanel } from './viewer/LogPanel';
import { RoundButton } from './viewer/RoundButton';
import { useLogs } from './viewer/useLogs';

/** The developers' window on the log: a small button over the whole application, and what it opens. */
export function LogModal() {
  const [isOpen, setIsOpen] = useState(false);
  // Kept here and not in the panel, so closing the window does not by itself clear the search.
  const [searchValue, setSearchValue] = useState('');
  const logs = useLogs();
  const insets = useSafeAreaInsets();

  function openLogModal() {
    setIsOpen(true);
    void logs.showSession();
  }

  const closeLogModal = () => setIsOpen(false);

  // The toast host stands inside the modal because a native modal lies above the rest of the
  // application and would cover toasts drawn elsewhere. `onRequestClose` answers Android's back
  // button.
  return (
    <>
      {!isOpen && (
        <RoundButton
          icon={FlaskConical}
          label="Логи"
          onPress={openLogModal}
          size={scaleHorizontal(20)}
          color={COLORS[settings.API_URL] ?? LOG_COLORS.DARK_BLUE}
          style={{ ...styles.opener, opacity: settings.API_URL === settings.DEV_URL ? 0.7 : 0.3 }}
        />
      )}
      <Modal transparent animationType="fade" visible={isOpen} onRequestClose={closeLogModal}>
        <View style={[styles.backdrop, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
          {logs.sections && (
            <LogPanel
              logs={logs}
              sections={logs.sections}
              searchValue={searchValue}
              onSearch={setSearchValue}
              onClose={closeLogModal}
            />
          )}
        </View>
        <ToastHost />
      </Modal>
    </>
  );
}

/**
 * Button colour by backend address; an address that is not listed gets dark blue.
 */
const COLORS: Record<string, string> = {
  [settings.STAGE_URL]: LOG_COLORS.ORANGE,
  [settings.DEV_URL]: LOG_COLORS.GREEN,
};

const styles = StyleSheet.create({
  // In the margin beside the screens, where it covers nothing that can be pressed.
  opener: { position: 'absolute', top: '50%', left: -scaleHorizontal(4) },
  backdrop: { flex: 1, backgroundColor: LOG_COLORS.MODAL_BACKGROUND_COLOR },
});
