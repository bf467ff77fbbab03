import type { LucideIcon } from 'lucide-react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

import { AppActivityIndicator } from './loading/AppActivityIndicator';

type IconProps = {
  /** An icon of lucide, imported by itself: `lucide-react-native/icons/house`. */
  of: LucideIcon;
  size?: number;
  color?: string;
  /** What it stands for is at work: a spinner takes its place. */
  isPending?: boolean;
};

/** An outline icon. Small ones get a stronger line, large ones a finer one. */
export function Icon({ of: Outline, size = 24, color = APP_COLORS.MAIN_DARK, isPending }: IconProps) {
  if (isPending) return <AppActivityIndicator size={scaleHorizontal(size)} color={color} />;
  const strokeWidth = size <= 16 ? 2 : size < 32 ? 1.75 : 1.5;
  return <Outline aria-hidden size={scaleHorizontal(size)} strokeWidth={strokeWidth} color={color} />;
}
