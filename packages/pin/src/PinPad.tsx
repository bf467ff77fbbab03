import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { alert } from '@platform/alert';
import { haptics } from '@platform/haptics';

import { APP_COLORS } from './APP_COLORS';
import { NumPadPanel } from './NumPadPanel';
import type { NumPadPanelProps } from './NumPadPanel';
import { Title } from './Title';
import { usePinEntry } from './usePinEntry';

/** What every pad takes. */
export type PinPadProps = Pick<
  NumPadPanelProps,
  | 'activeDotColor'
  | 'backSpaceIcon'
  | 'dotsContainerStyle'
  | 'dotsItemStyle'
  | 'numPadItemStyle'
  | 'numPadItemTextStyle'
> & {
  title?: string;
  /** Gets each accepted entry. Its dots stay filled until the returned work is done. */
  onSubmitPinCode?: (pin: string) => void | Promise<void>;
  pinMaxLength?: number;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

type OwnProps = PinPadProps &
  Partial<NumPadPanelProps> & {
    isAccepted?: (pin: string) => Promise<boolean>;
    /** Shown when an entry is not accepted. */
    refusal?: string;
    children?: ReactNode;
  };

/** Title, dots and keys. An entry is complete with its last digit. */
export function PinPad({
  title,
  onSubmitPinCode,
  pinMaxLength = 4,
  titleStyle,
  containerStyle,
  isAccepted = async () => true,
  refusal = '',
  children,
  ...panel
}: OwnProps) {
  const { pin, resetPin, ...keys } = usePinEntry(pinMaxLength);
  const [refusals, setRefusals] = useState(0);

  const check = useEffectEvent(() => isAccepted(pin));
  const answer = useEffectEvent(async (isRight: boolean) => {
    if (isRight) {
      await onSubmitPinCode?.(pin);
    } else {
      setRefusals(refusals + 1);
      haptics.error();
      alert.show({ title: refusal });
    }
    resetPin();
  });

  useEffect(() => {
    if (pin.length < pinMaxLength) return;
    // Until the entry is checked, the customer may take a digit back or leave.
    let isOutdated = false;
    void check().then((isRight) => {
      if (!isOutdated) void answer(isRight);
    });
    return () => {
      isOutdated = true;
    };
  }, [pin, pinMaxLength]);

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={styles.above}>
        <Title title={title} titleStyle={titleStyle} />
      </View>
      <NumPadPanel {...panel} {...keys} pin={pin} pinMaxLength={pinMaxLength} refusals={refusals} />
      <View style={styles.below}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    gap: scaleVertical(24),
    paddingHorizontal: scaleHorizontal(16),
    backgroundColor: APP_COLORS.WHITE,
  },
  // The keys stay in the middle, whatever stands round them: pads follow each other.
  above: { flex: 1, justifyContent: 'flex-end' },
  below: { flex: 1 },
});
