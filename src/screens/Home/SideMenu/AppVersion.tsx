import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { device } from '@platform/device';

import { Line } from './Line';

/** Which build a tester is looking at. */
export function AppVersion() {
  const { text } = useLocale('version_app');
  return (
    <>
      <Line />
      <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3} numberOfLines={1} style={styles.text}>
        {`${text}: ${device.appVersion}/${device.buildNumber}`}
      </TextVelmora>
    </>
  );
}

const styles = StyleSheet.create({
  text: {
    flexShrink: 0, // a long menu would cut the letters in a browser
    marginHorizontal: scaleHorizontal(16),
    marginVertical: scaleVertical(8),
  },
});
