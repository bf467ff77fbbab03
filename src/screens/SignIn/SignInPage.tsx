import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import { SafeAreaView } from 'react-native-safe-area-context';

import { styles as commonStyles } from '@/base/look/styles';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { animateNextLayout } from '@platform/animateNextLayout';
import { useKeyboard } from '@platform/useKeyboard';

type SignInPageProps = {
  /** Sides to keep clear of the system's bars. */
  edges: Edge[];
  children: ReactNode;
};

/** Content in the middle of what the keyboard leaves free. It slides along with the keyboard. */
export function SignInPage({ edges, children }: SignInPageProps) {
  const { keyboardHeight } = useKeyboard();

  useEffect(() => {
    // Only iOS tells of the keyboard before it moves.
    const subscription = Keyboard.addListener('keyboardWillChangeFrame', ({ duration, easing }) => {
      if (duration && easing)
        animateNextLayout({ duration: Math.max(duration, 10), update: { type: easing } });
    });
    return () => subscription.remove();
  }, []);

  return (
    <SafeAreaView style={commonStyles.fill} edges={edges}>
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="none"
        bounces={false}
        overScrollMode="never"
      >
        {children}
        <View style={{ height: keyboardHeight }} />
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(8),
  },
});
