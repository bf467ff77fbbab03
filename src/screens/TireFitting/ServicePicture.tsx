/*
 * Shows a bundled picture with rounded corners at a scaled height; its width is left to the layout
 * around it.
 */
import { StyleSheet } from 'react-native';

import { CustomFastImage } from '@/shared/CustomFastImage';
import { scaleHorizontal } from '@packages/scaling';

/** A car on the lift of a dealership. */
export const ServicePicture = () => <CustomFastImage source={picture} style={styles.picture} />;

/**
 * The path has to be a literal for the bundler to find the picture.
 */
const picture = require('../../../assets/images/tire_fitting/lift.webp');

const styles = StyleSheet.create({
  picture: { height: scaleHorizontal(170), borderRadius: scaleHorizontal(10) },
});
