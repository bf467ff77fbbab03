import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { styles } from '@/base/look/styles';

import { AppContainer } from './AppContainer';

export function App() {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <GestureHandlerRootView style={styles.fill}>
        <AppContainer onRouteChange={() => undefined} />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
