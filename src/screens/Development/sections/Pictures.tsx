/*
 * Shows two drawings, each in a box of fixed size, so that the box and not the drawing sets the
 * space.
 */
import { View } from 'react-native';

import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { MapPin } from '@/shared/pictures/MapPin';

import { Section } from '../Section';

export const Pictures = () => (
  <Section title="Pictures">
    <View style={{ width: 300, height: 300 }}>
      <HandHoldingPhone />
    </View>
    <View style={{ width: 30, height: 40 }}>
      <MapPin />
    </View>
  </Section>
);
