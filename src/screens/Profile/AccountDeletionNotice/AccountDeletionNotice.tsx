/*
 * Draws a page with a title and a closing cross on top, a picture in the middle and a button at
 * the bottom that runs callSupport. The cross goes back to the screen before. The component takes
 * only the navigation and checks no state of the account, so that decision belongs to whoever
 * opens the screen.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { callSupport } from '@/shared/callSupport';
import { Icon } from '@/shared/Icon';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { LockedPhone } from './LockedPhone';

/** Stops an order of a customer whose account is being deleted. */
export function AccountDeletionNotice({ navigation }: ScreenProps<'AccountDeletionNotice'>) {
  const { getLocale } = useLocale();
  return (
    <Page
      top={
        <View style={styles.header}>
          <TextVelmora look="pageTitle" locale="account_locked" style={styles.title} />
          <Touchable
            accessibilityLabel={getLocale('close')}
            style={styles.close}
            onPress={() => navigation.goBack()}
          >
            <Icon of={X} />
          </Touchable>
        </View>
      }
      why="account_locked_description"
      bottom={<StepButton kind="out" locale="call_to_support" onPress={callSupport} />}
      contentContainerStyle={styles.content}
    >
      <View style={styles.free}>
        <View style={styles.picture}>
          <LockedPhone />
        </View>
      </View>
    </Page>
  );
}

/**
 * The title's flex takes the free width of the header and pushes the cross to the right. The
 * picture needs its fixed square, because the drawing inside asks for 100% of both sides and has
 * no size of its own.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  title: { flex: 1 },
  close: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(44),
    height: scaleHorizontal(44),
    // Its cross stands on the page's edge.
    marginRight: scaleHorizontal(-15),
  },
  content: { paddingTop: 0 },
  free: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: scaleHorizontal(240), height: scaleHorizontal(240) },
});
