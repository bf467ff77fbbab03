import { startTrace } from '../startTrace';
import type { IWidget } from './IWidget';

export type OnWidgetPress = (actions: unknown) => void;

export const hasActions = ({ actions }: IWidget) => actions !== undefined && actions !== null;

/** What a press on a widget does. */
export function openWidget(widget: IWidget, onPress?: OnWidgetPress) {
  const finish = startTrace(widget.id, 'open_widget');
  if (hasActions(widget)) onPress?.(widget.actions);
  finish();
}
