import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PortalHost } from '@platform/Portal';

import { LayersContext } from './LayersContext';
import { outOfReach } from './outOfReach';

/** Draws the dialogs and bottom sheets of everything inside it above the page, the newest on top. */
export function LayerHost({ children }: { children: ReactNode }) {
  const layers = useState<string[]>([]);
  const isCovered = layers[0].length > 0;
  return (
    <View style={styles.fill}>
      <PortalHost>
        <LayersContext value={layers}>
          {/* Phones would leave out a view that only fills, and build the page anew when it is covered. */}
          <View collapsable={false} style={styles.fill} {...(isCovered && outOfReach)}>
            {children}
          </View>
        </LayersContext>
      </PortalHost>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
