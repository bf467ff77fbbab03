/*
 * Starts a small app of its own that shows a single view, picked by the part of the address after
 * "#". The view waits for the typefaces and stands inside the providers for gestures, sheets and
 * safe areas.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { loadTypefaces } from '@/base/look/loadTypefaces';

import * as views from './index';

function Try() {
  const [isReady, setReady] = useState(false);
  // The void makes the effect return nothing, since React takes a returned value for a cleanup
  // function.
  useEffect(() => void loadTypefaces().then(() => setReady(true)), []);
  // "#MapSection" gives "MapSection", which has to be a name that index.ts exports.
  const Section = (views as unknown as Record<string, ComponentType>)[location.hash.slice(1)];
  if (!isReady) return null;
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <BottomSheetModalProvider>
          <ScrollView contentContainerStyle={{ padding: 20 }} testID="page">
            <Section />
          </ScrollView>
        </BottomSheetModalProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
registerRootComponent(Try);
