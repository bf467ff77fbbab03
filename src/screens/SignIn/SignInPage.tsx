import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Page } from '@/shared/pages/Page';
import { scaleVertical } from '@packages/scaling';

/** Content in the middle of what the keyboard leaves free. It slides along with the keyboard. */
export const SignInPage = ({ children }: { children: ReactNode }) => (
  <Page
    keyboardDismissMode="none"
    bounces={false}
    overScrollMode="never"
    contentContainerStyle={styles.content}
  >
    {children}
  </Page>
);

const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 0, paddingVertical: scaleVertical(8) },
});
