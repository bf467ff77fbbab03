import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppActivityIndicator } from '@/shared/AppActivityIndicator';
import { CheckBox } from '@/shared/CheckBox';
import { RadioButton } from '@/shared/RadioButton';
import { SquareCheckbox } from '@/shared/SquareCheckbox';
import { VehicleLicense } from '@/shared/VehicleLicense';
import { scaleHorizontal } from '@packages/scaling';

import { Section } from '../Section';

export function Marks() {
  const [isActive, setIsActive] = useState(true);
  return (
    <Section title="Marks">
      <View style={styles.row}>
        <RadioButton active />
        <RadioButton />
        <CheckBox active={isActive} accessibilityLabel="CheckBox" onPress={setIsActive} />
        <SquareCheckbox isSelected />
        <AppActivityIndicator size="large" />
        <VehicleLicense license="а123вс77" />
      </View>
      <VehicleLicense license="а123вс777" size={20} />
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaleHorizontal(16) },
});
