import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { App } from '@/shell/App';

AppRegistry.registerComponent('VelmoraCarvesta', () => App);
// The generated phone projects and the browser's page start it under Expo's own name, "main".
registerRootComponent(App);
