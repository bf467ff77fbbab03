/*
 * Shows three readings side by side, each as an icon above its text. The hook delivers finished
 * strings, so numbers and units are not handled here. Only the fuel reading is given an action,
 * which makes it the one that can be pressed.
 */
import type { LucideIcon } from 'lucide-react-native';
import CarBattery from 'lucide-react-native/icons/car-battery';
import Fuel from 'lucide-react-native/icons/fuel';
import Gauge from 'lucide-react-native/icons/gauge';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_NEW_COLORS, NEWER_COLORS } from '@/base/look/newerPalettes';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { useSensors } from './useSensors';

/** Fuel, mileage and voltage of the car in hand. */
export function Sensors({ innerStyle }: { innerStyle?: StyleProp<ViewStyle> }) {
  const { fuelLevelText, mileageText, voltageText, switchFuelView } = useSensors();
  return (
    <View style={[styles.row, innerStyle]}>
      <Sensor icon={Fuel} value={fuelLevelText} action={switchFuelView} />
      <Sensor icon={Gauge} value={mileageText} />
      <Sensor icon={CarBattery} value={voltageText} />
    </View>
  );
}

type SensorProps = {
  icon: LucideIcon;
  value: string;
  /**
   * Its presence decides what is drawn: a touchable with it, a plain view without it, so that
   * mileage and voltage don't pose as buttons.
   */
  action?: () => void;
  isAttention?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
};

function Sensor({ icon, value, action, isAttention = false, innerStyle }: SensorProps) {
  const color = isAttention ? NEWER_COLORS.FLUORIC_RED : APP_NEW_COLORS.MAIN_BLUE;
  // Built once for both forms, so a reading looks the same whether it can be pressed or not.
  const content = (
    <>
      <Icon of={icon} size={18} color={color} />
      <TextVelmora font="VelmoraSansTextRegular" size={18} lineHeight={24} color={color} numberOfLines={1}>
        {value}
      </TextVelmora>
    </>
  );
  if (!action) return <View style={[styles.sensor, innerStyle]}>{content}</View>;
  // The hit slop widens the touch area by 8 on each side, as the icon and text are small.
  return (
    <Touchable isGestureHandlerNeeded hitSlop={8} style={[styles.sensor, innerStyle]} onPress={action}>
      {content}
    </Touchable>
  );
}

/**
 * The side padding keeps the outer readings away from the edges; the rest of the width goes
 * between them.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: scaleHorizontal(50),
  },
  sensor: { alignItems: 'center', gap: scaleHorizontal(4) },
});
