import 'react-native-gesture-handler'; // has to be there before any view
import '@platform/mouseAsFinger';

import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { setInitialStatusBarSettings } from '@/base/statusBar';
import { App } from '@/shell/App';
import { connect } from '@/shell/connect';
import { restartInNewTimeZone } from '@/shell/restartInNewTimeZone';
import { restartOnNewTextSize } from '@/shell/restartOnNewTextSize';
import { push } from '@platform/push';
import { splash } from '@platform/splash';

splash.keep();
setInitialStatusBarSettings();
push.setBackgroundHandler(async () => undefined); // the system shows the notification by itself
connect();
restartOnNewTextSize();
restartInNewTimeZone();

AppRegistry.registerComponent('VelmoraCarvesta', () => App);
// The generated phone projects and the browser's page start it under Expo's own name, "main".
registerRootComponent(App);
