import type { NavigationProp } from '@react-navigation/native';

import type { Driving } from '@/api/driving';

type WidgetProps = {
  carInfo: Driving;
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'>;
};

/** The way into tire fitting, on the screen of a running rent. Draws nothing yet. */
export const Widget = (_props: WidgetProps) => null;
