import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { Button } from './Button';
import type { ButtonProps } from './Button';

type StepButtonProps = Omit<ButtonProps, 'children'> & {
  /** "next": the one blue button of a screen. "side": a step beside the way. "out": the way out, 12 below. */
  kind?: 'next' | 'side' | 'out';
  /** The key of its label. */
  locale?: LocaleKey;
  /** A ready label instead. */
  children?: string;
};

/** The buttons of most screens and dialogs. While its work is `pending`, one shows a spinner. */
export function StepButton({ kind = 'next', locale, children, style, ...rest }: StepButtonProps) {
  const { fill, color, font } = looks[kind];
  return (
    <Button {...rest} style={[{ backgroundColor: fill }, style]}>
      <TextVelmora
        look="button"
        font={font}
        locale={locale}
        color={color}
        position="center"
        decoration={kind === 'out'}
        style={[styles.label, rest.pending && styles.covered]}
      >
        {children}
      </TextVelmora>
      {rest.pending && <AppActivityIndicator color={color} style={styles.spinner} />}
    </Button>
  );
}

const looks = {
  next: { fill: APP_COLORS.BLUE_SKY, color: APP_COLORS.WHITE, font: 'VelmoraSansHeadMedium' },
  side: { fill: APP_COLORS.SMOKE_LIGHT, color: APP_COLORS.VELMORA_BLUE, font: 'VelmoraSansHeadBold' },
  out: { fill: APP_COLORS.TRANSPARENT, color: APP_COLORS.VELMORA_BLUE, font: 'VelmoraSansHeadMedium' },
} as const;

const styles = StyleSheet.create({
  label: { flexShrink: 1, marginHorizontal: scaleHorizontal(14) },
  // It keeps the button's width and its name for screen readers.
  covered: { opacity: 0 },
  spinner: { position: 'absolute' },
});
