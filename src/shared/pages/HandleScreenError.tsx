/*
 * Catches what is thrown while its children are drawn and shows a scrollable panel with a restart
 * link in their place. React hands the thrown value to `getDerivedStateFromError`, the state keeps
 * its message and stack, and `render` then turns to `showError`. Nothing here sets `hasError`
 * back, so the panel stays until this component is mounted anew. Failures in press handlers,
 * timers or promises do not come this way: React passes on those of drawing and of the lifecycle.
 */
import { Component } from 'react';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { restart } from '@platform/restart';

import { MessageError } from './MessageError';

type HandleScreenErrorProps = { children: ReactNode };
type HandleScreenErrorState = { hasError: boolean; errorMessage?: string; errorStack?: string };

/** When drawing what stands in it fails, only that gives way to an explanation. The navigator puts it round every screen. */
export class HandleScreenError extends Component<HandleScreenErrorProps, HandleScreenErrorState> {
  state: HandleScreenErrorState = { hasError: false, errorMessage: '', errorStack: '' };

  // Anything can be thrown, not only an error.
  static getDerivedStateFromError(failure?: Partial<Error> | null): HandleScreenErrorState {
    // After `throw undefined` or `throw null`, reading `message` without `?.` would fail in its
    // turn. Both fields become undefined instead, as they do for a thrown string.
    return { hasError: true, errorMessage: failure?.message, errorStack: failure?.stack };
  }

  render() {
    return this.state.hasError ? this.showError() : this.props.children;
  }

  showError() {
    // These defaults stand in for undefined alone: `throw undefined` gives 'Unknown error',
    // whereas `new Error('')` keeps its empty message.
    const { errorMessage = 'Unknown error', errorStack = 'No description of error' } = this.state;
    return (
      <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
        <TextVelmora
          locale="show_error"
          font="VelmoraSansTextBold"
          size={25}
          color={APP_COLORS.VELMORA_BLUE}
          position="center"
        />
        <View style={styles.divider} />
        <TextVelmora locale="show_error_action" size={18} position="center" />
        <Touchable onPress={restart}>
          <TextVelmora
            locale="reload_application"
            size={18}
            color={APP_COLORS.VELMORA_BLUE}
            position="center"
            decoration
          />
        </Touchable>
        <View style={styles.divider} />
        <MessageError errorMessage={errorMessage} errorStack={errorStack} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  panel: { flex: 1, marginTop: scaleVertical(30), backgroundColor: APP_COLORS.WHITE },
  content: { padding: scaleHorizontal(20) },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginVertical: scaleVertical(16),
    backgroundColor: APP_COLORS.VERY_LIGHT_GRAY,
  },
});
