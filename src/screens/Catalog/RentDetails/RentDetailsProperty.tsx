/*
 * Draws one rounded tile in a row: an optional icon, a title and a bold value at the right. The
 * locale key does double work, as the title's text and as the lookup into icons, so callers pass
 * no icon of their own.
 */
import type { LucideIcon } from 'lucide-react-native';
import Cog from 'lucide-react-native/icons/cog';
import Engine from 'lucide-react-native/icons/engine';
import Fuel from 'lucide-react-native/icons/fuel';
import Gauge from 'lucide-react-native/icons/gauge';
import Joystick from 'lucide-react-native/icons/joystick';
import { StyleSheet, View } from 'react-native';

import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type RentDetailsPropertyProps = {
  /** The key of its title, which also chooses the icon. */
  locale: LocaleKey;
  /** The value. Without one the right side stays empty. */
  description?: string | number;
  backgroundColor: string;
  /** Of the title. */
  color?: string;
};

/** Something that a car has. */
export const RentDetailsProperty = ({
  locale,
  description,
  backgroundColor,
  color,
}: RentDetailsPropertyProps) => (
  <View style={[styles.tile, { backgroundColor }]}>
    {icons[locale] && <Icon of={icons[locale]} size={18} />}
    <TextVelmora look="secondLine" locale={locale} color={color} />
    <TextVelmora
      look="text"
      font="VelmoraSansTextBold"
      position="right"
      numberOfLines={2}
      style={styles.value}
    >
      {description}
    </TextVelmora>
  </View>
);

/**
 * Partial, because a key without an entry is allowed: equipment and color give a tile that starts
 * with its title.
 */
const icons: Partial<Record<LocaleKey, LucideIcon>> = {
  engine: Engine,
  power: Gauge,
  fuel: Fuel,
  drive: Cog,
  transmission: Joystick,
};

/**
 * The height is a minimum, so a value of two lines can make the tile grow. flex gives the value
 * the width that icon and title leave.
 */
const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(10),
    minHeight: scaleHorizontal(48),
    paddingHorizontal: scaleHorizontal(16),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
  value: { flex: 1 },
});
