/*
 * Shows the content of portals in a view that follows the host's children. The host's element
 * travels to the portals through context, and React keeps their content in its original place in
 * the tree.
 */
import { createContext, use, useState } from 'react';
import type { ReactNode } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { HostInstance } from 'react-native';

const Host = createContext<HostInstance | null>(null);

export function PortalHost({ children }: { children: ReactNode }) {
  // State, not a ref: portals render nothing until the element exists, and setting it renders them
  // again.
  const [host, setHost] = useState<HostInstance | null>(null);
  return (
    <Host value={host}>
      {children}
      <View ref={setHost} style={styles.host} />
    </Host>
  );
}

export function Portal({ children }: { children: ReactNode }) {
  const host = use(Host);
  return host && createPortal(children, host as unknown as Element);
}

const styles = StyleSheet.create({ host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
