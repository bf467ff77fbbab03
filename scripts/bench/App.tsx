/*
 * Draws a stack of two screens, the first of them a drawer around one line of text, and leads from
 * one to the other at a press. Nothing is drawn until the store is restored, so a measured start
 * includes that wait. The container hands its ref to `_navigator`, through which code outside the
 * components can navigate.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';

import { _navigator } from '@/navigation/NavigationService';
import { store } from '@/store/store';
import { useIsStoreRestored } from '@/store/useIsStoreRestored';

const Stack = createStackNavigator();
const Drawer = createDrawerNavigator();

function Home() {
  // The nearest navigator is the drawer, which has no "Next"; the call passes up to the stack,
  // which has.
  const { navigate } = useNavigation() as { navigate: (route: string) => void };
  // scripts/bench.mjs finds both screens by their texts: change them there too.
  return <Text onPress={() => navigate('Next')}>One line of text</Text>;
}

const Next = () => <Text>Next</Text>;

const HomeWithDrawer = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Home" component={Home} />
  </Drawer.Navigator>
);

/** The same store, stack and drawer as the application's, around one line of text. */
export function App() {
  if (!useIsStoreRestored()) return null;
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <NavigationContainer ref={_navigator}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="HomeDrawer" component={HomeWithDrawer} />
            <Stack.Screen name="Next" component={Next} />
          </Stack.Navigator>
        </NavigationContainer>
      </GestureHandlerRootView>
    </Provider>
  );
}
