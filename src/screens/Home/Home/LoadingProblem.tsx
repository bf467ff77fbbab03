import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { Touchable } from '@/shared/buttons/Touchable';

type LoadingProblemProps = { onRetry: () => void; style?: StyleProp<ViewStyle> };

/** Says that something did not come, and lets the customer ask for it again. */
export const LoadingProblem = ({ onRetry, style }: LoadingProblemProps) => (
  <View role="status" style={style}>
    <TextVelmora locale="something_went_wrong" size={12} lineHeight={16} lineScaleAnother />
    <Touchable hitSlop={12} onPress={onRetry}>
      <TextVelmora
        locale="retry"
        size={12}
        lineHeight={16}
        lineScaleAnother
        decoration
        color={APP_COLORS.VELMORA_BLUE}
      />
    </Touchable>
  </View>
);
