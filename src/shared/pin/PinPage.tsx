import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { NavBackBtn } from '@/shared/header/NavBackBtn';
import { PressGuard } from '@platform/PressGuard';
import { statusBar } from '@platform/statusBar';

import { pinCodeStyles } from './pinCodeStyles';

type PinPageProps = { onGoBack: () => void; children: ReactNode };

/** A whole page for a pad, with the way back above it. */
export function PinPage({ onGoBack, children }: PinPageProps) {
  useEffect(() => statusBar.push('dark'), []);

  return (
    <SafeAreaView style={pinCodeStyles.screen}>
      <View style={pinCodeStyles.nav}>
        <NavBackBtn onPress={onGoBack} />
        {/* The pads follow each other in one dialog, whose own guard is down by then. Their keys take hasty digits. */}
        <PressGuard />
      </View>
      {children}
    </SafeAreaView>
  );
}
