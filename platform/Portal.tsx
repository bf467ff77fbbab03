import type { ReactNode } from 'react';
import { Portal as Teleport, PortalProvider } from 'react-native-teleport';

/** Lays what the portals inside it hold over all the rest, the newest on top. */
export const PortalHost = PortalProvider;

/** What it holds is seen in the host, but keeps its place otherwise: contexts reach it, and errors leave it. */
export const Portal = ({ children }: { children: ReactNode }) => (
  <Teleport hostName="root">{children}</Teleport>
);
