/*
 * Shows choice marks, spinners and licence plates in their variants. The choices share one flag,
 * so pressing one moves several of them at once, while the spinners and plates are static. The
 * last plate has no licence, to show the empty case.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/shared/fields/CheckBox';
import { PollCheckboxList } from '@/shared/fields/PollCheckboxList';
import { RadioButton } from '@/shared/fields/RadioButton';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { Loader } from '@/shared/loading/Loader';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Section } from '../Section';

export function Marks() {
  const { getLocale } = useLocale();
  // Two checkboxes and two poll answers show this flag or its opposite, so one of each pair is on.
  // At the start the first checkbox and 'help_communication' are selected; pressing the second
  // checkbox turns both off and their partners on. The first checkbox stores the value handed to
  // its handler, the others flip the flag. The poll ignores which answer was pressed, so pressing
  // the selected one also switches.
  const [isActive, setIsActive] = useState(true);
  return (
    <>
      <Section title="Choices">
        <View style={styles.row}>
          <RadioButton active />
          <RadioButton />
          <CheckBox active={isActive} accessibilityLabel="CheckBox" onPress={setIsActive} />
          <CheckBox active={!isActive} accessibilityLabel="CheckBox" onPress={() => setIsActive(!isActive)} />
        </View>
        <PollCheckboxList
          data={[
            { text: getLocale('help_communication'), selected: isActive },
            { text: getLocale('ease_of_signing'), selected: !isActive },
          ]}
          onPress={() => setIsActive(!isActive)}
        />
      </Section>
      <Section title="Spinners">
        <View style={styles.row}>
          <AppActivityIndicator size={14} />
          <AppActivityIndicator />
          <AppActivityIndicator size="large" />
        </View>
        <View style={styles.block}>
          <Loader position="block" />
        </View>
      </Section>
      <Section title="VehicleLicense">
        <VehicleLicense license="а123вс77" />
        <VehicleLicense license="а123вс777" size={20} />
        <VehicleLicense />
      </Section>
    </>
  );
}

/**
 * `block` has a fixed height to give the loader an area of its own within the section.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  block: { height: scaleVertical(80) },
});
