import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppBottomSheetModal } from './AppBottomSheetModal';
import { useSnapPoints } from './useSnapPoints';

type FittingSheetProps = Omit<
  ComponentProps<typeof AppBottomSheetModal>,
  'snapPoints' | 'isScrollable' | 'handleType'
>;

/** A sheet as high as its content, which scrolls where the window is too low for it. */
export function FittingSheet({ children, ...rest }: FittingSheetProps) {
  const { spanPoints, onLayout } = useSnapPoints('90%');
  const { bottom } = useSafeAreaInsets();
  return (
    <AppBottomSheetModal {...rest} snapPoints={spanPoints} handleType="custom" isScrollable>
      <View style={{ paddingBottom: bottom }} onLayout={onLayout}>
        {children}
      </View>
    </AppBottomSheetModal>
  );
}
