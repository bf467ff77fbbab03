import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';

type FocusProps = { isFocused: boolean };

/** @public Tells a class whether its screen is the one in sight. Functions call `useIsFocused`. */
export const withNavigationFocus = <Props extends FocusProps>(Screen: ComponentType<Props>) =>
  function WithNavigationFocus(props: Omit<Props, keyof FocusProps>) {
    return <Screen {...({ ...props, isFocused: useIsFocused() } as Props)} />;
  };
