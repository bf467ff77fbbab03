import { useHeaderHeight } from '@react-navigation/elements';
import type { ComponentType } from 'react';

type HeaderHeightProps = { headerHeight: number };

/** @public Tells a class how high the header above its screen is. Functions call `useHeaderHeight`. */
export const withHeaderHeight = <Props extends HeaderHeightProps>(Screen: ComponentType<Props>) =>
  function WithHeaderHeight(props: Omit<Props, keyof HeaderHeightProps>) {
    return <Screen {...({ ...props, headerHeight: useHeaderHeight() } as Props)} />;
  };
