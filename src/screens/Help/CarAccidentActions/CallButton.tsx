/*
 * A button with a phone icon that hands a "tel:" address to the platform's links when pressed. Its
 * caption is separate from the number, so it can show the number itself or a word such as the name
 * of the service.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Button } from '@/shared/buttons/Button';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';
import { links } from '@platform/links';

type CallButtonProps = {
  /** Digits only. */
  number: string;
  look?: 'price' | 'textStrong';
  children: string;
};

/**
 * The bold font goes only with "textStrong"; with "price" no font is passed and the look decides.
 */
export const CallButton = ({ number, look = 'textStrong', children }: CallButtonProps) => (
  <Button style={styles.button} onPress={() => links.open(`tel:${number}`)}>
    <Icon of={Phone} size={20} color={APP_COLORS.VELMORA_BLUE} />
    <TextVelmora
      look={look}
      font={look === 'textStrong' ? 'VelmoraSansTextBold' : undefined}
      color={APP_COLORS.VELMORA_BLUE}
    >
      {children}
    </TextVelmora>
  </Button>
);

const styles = StyleSheet.create({
  button: { gap: scaleHorizontal(8), width: scaleHorizontal(281), maxWidth: '100%' },
});
