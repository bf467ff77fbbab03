import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { styles as sharedStyles } from '@/base/look/styles';

/** Draws the bottom sheets and, above them, the dialogs of everything inside it. */
export const DialogHost = ({ children }: { children: ReactNode }) => (
  <View style={sharedStyles.fill}>
    <BottomSheetModalProvider>
      {children}
      {/* The provider keeps portals to itself, so a dialog inside it never reaches a host outside. */}
      <View style={styles.dialogs} pointerEvents="box-none">
        <PortalHost name="root" />
      </View>
    </BottomSheetModalProvider>
  </View>
);

const styles = StyleSheet.create({ dialogs: { ...StyleSheet.absoluteFill, zIndex: 1 } });
