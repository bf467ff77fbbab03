import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type FineRecalculationRowProps = {
  title: LocaleKey;
  text?: string | number;
  /** A place has a pin beside it. */
  type?: 'place';
  style?: StyleProp<ViewStyle>;
};

/** One of the facts about a charge. */
export const FineRecalculationRow = ({ title, text = '', type, style }: FineRecalculationRowProps) => (
  <View style={[styles.row, style]}>
    <TextVelmora
      look="secondLine"
      font="VelmoraSansTextBold"
      locale={title}
      color={APP_COLORS.TEXT_DARK_GRAY_3}
    />
    <TextVelmora look="text" size={18} lineHeight={24}>
      {text}
    </TextVelmora>
    {type && (
      <View style={styles.pin}>
        <Icon of={MapPin} size={20} color={APP_COLORS.VELMORA_BLUE} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: {
    justifyContent: 'space-between', // side by side, the values stay in line
    paddingVertical: scaleHorizontal(7),
    borderBottomWidth: 1,
    borderColor: '#dbdbdb',
  },
  // Beside the title, so that the address has the whole line.
  pin: { position: 'absolute', top: scaleHorizontal(7), right: 0 },
});
