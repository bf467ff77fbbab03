import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PortalHost } from '@platform/Portal';
import { PressGuard } from '@platform/PressGuard';

import { LayersContext } from './LayersContext';
import { outOfReach } from './outOfReach';

/** Draws the dialogs and bottom sheets of everything inside it above the page, the newest on top. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useState<string[]>([]);
  const isCovered = layers[0].length > 0;
  const [wasCovered, setWasCovered] = useState(false);
  if (isCovered && !wasCovered) setWasCovered(true);
  return (
    <View style={styles.fill}>
      <PortalHost>
        <LayersContext value={layers}>
          {/* Phones would leave out a view that only fills, and build the page anew when it is covered. */}
          <View collapsable={false} style={styles.fill} {...(isCovered && outOfReach)}>
            {children}
          </View>
          {/* The second of two quick presses on a dialog's button would reach what lay under it. */}
          {wasCovered && !isCovered && <PressGuard />}
        </LayersContext>
      </PortalHost>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
