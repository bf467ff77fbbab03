/*
 * Hands out bundled pictures: `'PELION'` gives `pelion`, while any other model key, or none, gives
 * `dorna`.
 */
import type { ImageSource } from 'expo-image';

const dorna: ImageSource = require('../../../assets/images/key/dorna.webp');
const pelion: ImageSource = require('../../../assets/images/key/pelion.webp');
const logo: ImageSource = require('../../../assets/app/icon.png');

/** A car from above. */
export const renderCarImage = (modelKey?: string) => (modelKey === 'PELION' ? pelion : dorna);

export const renderCarIcon = () => logo;
