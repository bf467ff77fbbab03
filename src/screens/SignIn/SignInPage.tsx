import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import { SafeAreaView } from 'react-native-safe-area-context';

import { styles as commonStyles } from '@/base/look/styles';
import { KeyboardView } from '@/shared/fields/KeyboardView';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type SignInPageProps = {
  /** Sides to keep clear of the system's bars. */
  edges: Edge[];
  children: ReactNode;
};

/** Content in the middle of what the keyboard leaves free. It slides along with the keyboard. */
export function SignInPage({ edges, children }: SignInPageProps) {
  const headerHeight = useHeaderHeight();
  return (
    <KeyboardView behavior="padding" keyboardVerticalOffset={headerHeight} style={commonStyles.fill}>
      <SafeAreaView style={commonStyles.fill} edges={edges}>
        <ScrollView
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="none"
          bounces={false}
          overScrollMode="never"
        >
          {children}
        </ScrollView>
      </SafeAreaView>
    </KeyboardView>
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
