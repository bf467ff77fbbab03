import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { TextLook } from '@/base/look/TEXT_LOOKS';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { TextVelmora } from './TextVelmora';

type DealerTimeProps = {
  /** The city's key. */
  city?: string | null;
  timezone?: number;
  /** By default it is small, and stands in the middle under a date. */
  look?: TextLook;
};

/** By whose clock a rent's dates go. Nothing is drawn as long as that is not known. */
export function DealerTime({ city, timezone, look }: DealerTimeProps) {
  const { getLocale } = useLocale();
  const cityKey = `${city}_prepositional`;
  const cityName: string = getLocale(cityKey);
  if (typeof timezone !== 'number' || cityName === cityKey) return null;
  return (
    <TextVelmora {...(look ? { look } : SMALL)} color={APP_COLORS.TEXT_DARK_GRAY_3} style={styles.text}>
      {`${getLocale('time_of')} ${cityName} (GMT +${timezone})`}
    </TextVelmora>
  );
}

const SMALL = { size: 11, lineHeight: 16, position: 'center' } as const;

const styles = StyleSheet.create({ text: { marginTop: scaleHorizontal(4) } });
