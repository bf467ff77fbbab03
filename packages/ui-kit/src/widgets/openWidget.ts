import { logInfo } from '@packages/logger';

import type { IWidget } from './IWidget';

export type OnWidgetPress = (actions: unknown) => void;

export const hasActions = ({ actions }: IWidget) => actions !== undefined && actions !== null;

/** What a press on a widget does. */
export function openWidget(widget: IWidget, onPress?: OnWidgetPress) {
  const start = Date.now();
  if (hasActions(widget)) onPress?.(widget.actions);
  logInfo('ui-kit', 'open_widget', `${widget.id}, ${Date.now() - start} ms`);
}
