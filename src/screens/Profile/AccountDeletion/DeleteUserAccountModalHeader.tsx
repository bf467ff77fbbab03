/*
 * Draws the top row of the deletion sheets, a back arrow beside a centred title. The press goes
 * straight to onBackButtonPress, for which DeletionSheet passes closeModal unless its caller gave
 * another handler.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type DeleteUserAccountModalHeaderProps = { onBackButtonPress: () => void };

export function DeleteUserAccountModalHeader({ onBackButtonPress }: DeleteUserAccountModalHeaderProps) {
  const { getLocale } = useLocale();
  // The arrow carries no text, so its accessibility label is what a screen reader can read out.
  // hitSlop extends the touch area by 10 on each side without moving the title.
  return (
    <View style={styles.header}>
      <Touchable
        isGestureHandlerNeeded
        accessibilityLabel={getLocale('back')}
        hitSlop={10}
        onPress={onBackButtonPress}
      >
        <Icon of={ArrowLeft} />
      </Touchable>
      <TextVelmora look="headerTitle" locale="account_removal" position="center" style={styles.title} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: scaleHorizontal(44) },
  // As far from the right edge as the arrow leaves it from the left one.
  title: { flex: 1, marginRight: scaleHorizontal(24) },
});
