import type { IWidgetHeader } from './IWidget';
import { WidgetHeaderBase } from './WidgetHeaderBase';
import { WidgetHeaderProgress } from './WidgetHeaderProgress';

/** @public The kinds of header. */
export const WidgetHeaderTypeEnum = { BASE: 'base', PROGRESS: 'progress' } as const;

type WidgetHeaderRouterProps = { header: IWidgetHeader; testIdPrefix?: string };

/** The header of the kind that its record names; the one with an icon when it names none. */
export const WidgetHeaderRouter = (props: WidgetHeaderRouterProps) =>
  props.header.type === WidgetHeaderTypeEnum.PROGRESS ? (
    <WidgetHeaderProgress {...props} />
  ) : (
    <WidgetHeaderBase {...props} />
  );
