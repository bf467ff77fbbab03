import type { StyleProp, ViewStyle } from 'react-native';

export type VideoProps = {
  /** A bundled clip, or an address. */
  source: number | string;
  /** A "clip" is a picture that moves: silent, endless, cut to fill its box. A "player" has controls and shows everything. */
  kind: 'clip' | 'player';
  style?: StyleProp<ViewStyle>;
  isPaused?: boolean;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
};
