import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { DialogCoverContext } from '@/shared/DialogCoverContext';

/** Draws the bottom sheets and, above them, the dialogs of everything inside it. */
export function DialogHost({ children }: { children: ReactNode }) {
  const [isCovered, setIsCovered] = useState(false);
  return (
    <View style={commonStyles.fill}>
      <BottomSheetModalProvider>
        <DialogCoverContext value={setIsCovered}>
          <View style={commonStyles.fill} {...(isCovered && outOfReach)}>
            {children}
          </View>
        </DialogCoverContext>
        {/* The provider keeps portals to itself, so a dialog inside it never reaches a host outside. */}
        <View style={styles.dialogs} pointerEvents="box-none">
          <PortalHost name="root" />
        </View>
      </BottomSheetModalProvider>
    </View>
  );
}

/** For screen readers and, in the browser, for the keyboard. */
const outOfReach = { 'aria-hidden': true, inert: true };

const styles = StyleSheet.create({ dialogs: { ...StyleSheet.absoluteFill, zIndex: 1 } });
