import { PortalHost, PortalProvider } from '@gorhom/portal';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { DialogCoverContext } from '@/shared/dialogs/DialogCoverContext';

/** Draws the bottom sheets and, above them, the dialogs of everything inside it. */
export function DialogHost({ children }: { children: ReactNode }) {
  const [isCovered, setIsCovered] = useState(false);
  return (
    <View style={commonStyles.fill}>
      <PortalProvider shouldAddRootHost={false}>
        <DialogCoverContext value={setIsCovered}>
          <View style={commonStyles.fill} {...(isCovered && outOfReach)}>
            {children}
          </View>
        </DialogCoverContext>
        <PortalHost name="sheets" />
        <PortalHost name="root" />
      </PortalProvider>
    </View>
  );
}

/** For screen readers and, in the browser, for the keyboard. */
const outOfReach = { 'aria-hidden': true, inert: true };
