/*
 * Shows two tabs, the messages and the form for the operator, and reports to analytics which one
 * is open. The index state drives it all: the tab view changes it, and the scene and the event
 * follow from the route at that index.
 */
import { useEffect, useState } from 'react';
import { TabView } from 'react-native-tab-view';

import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { SCREEN_WIDTH } from '@packages/scaling';

import { CenterNotificationsMessages } from './CenterNotificationsMessages';
import { CenterNotificationsTabBar } from './CenterNotificationsTabBar';
import type { CenterNotificationsTab } from './CenterNotificationsTabBar';
import { FeedbackSend } from './FeedbackSend';

/** What the service writes to the customer, and what the customer writes to its operator. */
export function CenterNotifications() {
  const [index, setIndex] = useState(0);
  const { key } = routes[index];

  // Runs on mount as well, so the tab shown first is reported without a press.
  useEffect(() => {
    if (key === 'messages') APP_ANALYTIC_EVENTS.messages_open();
    else APP_ANALYTIC_EVENTS.chat_open();
  }, [key]);

  return (
    <TabView
      navigationState={{ index, routes }}
      initialLayout={{ width: SCREEN_WIDTH }}
      renderTabBar={(props) => <CenterNotificationsTabBar {...props} />}
      renderScene={({ route }) =>
        route.key === 'messages' ? <CenterNotificationsMessages /> : <FeedbackSend />
      }
      onIndexChange={setIndex}
    />
  );
}

/**
 * The first entry is the tab open at the start.
 */
const routes: CenterNotificationsTab[] = [{ key: 'messages' }, { key: 'chat_with_operator' }];
