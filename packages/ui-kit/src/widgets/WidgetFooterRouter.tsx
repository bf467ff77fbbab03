/*
 * Chooses the inside of a widget's footer by comparing the record's `type` with the known kinds.
 * The kinds exclude one another, so at most one of the checks draws something. A missing or
 * unknown type, like `MULTI_LINE`, leaves an empty row that still takes its full height.
 */
import { StyleSheet, View } from 'react-native';

import { scaleHorizontalUIKit } from '../scaling';
import type { IWidget, IWidgetFooter } from './IWidget';
import { WidgetFooterAvatar } from './WidgetFooterAvatar';
import { WidgetFooterButtonField } from './WidgetFooterButtonField';
import { WidgetFooterTwoValue } from './WidgetFooterTwoValue';

/** @public The kinds of footer. */
export const WidgetBottomTypeEnum = {
  TWO_VALUE: 'twoValue',
  BUTTON_FIELD: 'buttonField',
  /** Nothing is drawn for it yet. */
  MULTI_LINE: 'multiLine',
  AVATAR: 'avatar',
} as const;

/**
 * The whole widget is needed for its `id`, which goes into the test IDs here and in the footer
 * with two values.
 */
type WidgetFooterRouterProps = { widget: IWidget; widgetFooter: IWidgetFooter; testIdPrefix?: string };

/** The footer of the kind that its record names. */
export const WidgetFooterRouter = ({ widget, widgetFooter, testIdPrefix = '' }: WidgetFooterRouterProps) => (
  <View testID={`${testIdPrefix}${widget.id}_WIDGET_FOOTER_VIEW`} style={styles.row}>
    {widgetFooter.type === WidgetBottomTypeEnum.TWO_VALUE && (
      <WidgetFooterTwoValue widget={widget} widgetFooter={widgetFooter} testIdPrefix={testIdPrefix} />
    )}
    {widgetFooter.type === WidgetBottomTypeEnum.BUTTON_FIELD && (
      <WidgetFooterButtonField widgetFooter={widgetFooter} testIdPrefix={testIdPrefix} />
    )}
    {widgetFooter.type === WidgetBottomTypeEnum.AVATAR && (
      <WidgetFooterAvatar widgetFooter={widgetFooter} testIdPrefix={testIdPrefix} />
    )}
  </View>
);

/**
 * Height and side padding are set here for all kinds, so a footer has only to fill the width and
 * fit into the height.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: scaleHorizontalUIKit(38),
    paddingHorizontal: scaleHorizontalUIKit(12),
  },
});
