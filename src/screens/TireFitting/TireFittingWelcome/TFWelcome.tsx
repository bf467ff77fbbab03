/*
 * Shows a picture and the rows of WELCOME_INFO, and leads on to the choice of a date with the
 * button at the bottom.
 */
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Page } from '@/shared/pages/Page';
import { scaleHorizontal } from '@packages/scaling';

import { InfoRow } from '../InfoRow';
import { WELCOME_INFO } from '../infoRows';

/** What to know before tires are changed. */
export const TFWelcome = ({ navigation }: ScreenProps<'TireFittingWelcome'>) => (
  <Page
    bottom={<StepButton locale="all_clear_normal" onPress={() => navigation.navigate('TireFittingDate')} />}
  >
    <CustomFastImage source={picture} style={styles.picture} />
    {WELCOME_INFO.map((info) => (
      <InfoRow key={info.textLocale} {...info} />
    ))}
  </Page>
);

/**
 * May stand below the component, which reads it only when it renders. The path has to be a
 * literal, because Metro resolves a picture's `require` while it bundles.
 */
const picture = require('../../../../assets/images/tire_fitting/wheel-change.webp');

const styles = StyleSheet.create({
  picture: { height: scaleHorizontal(200), borderRadius: scaleHorizontal(10) },
});
