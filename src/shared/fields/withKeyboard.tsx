import type { ComponentType } from 'react';

import { useKeyboard } from '@platform/useKeyboard';

type KeyboardProps = { keyboard: ReturnType<typeof useKeyboard> };

/** @public Hands a class the state of the keyboard. Functions call `useKeyboard`. */
export const withKeyboard = <Props extends KeyboardProps>(Screen: ComponentType<Props>) =>
  function WithKeyboard(props: Omit<Props, keyof KeyboardProps>) {
    return <Screen {...({ ...props, keyboard: useKeyboard() } as Props)} />;
  };
