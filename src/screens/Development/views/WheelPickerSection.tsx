/*
 * Offers whole hours on a wheel and prints the chosen one. The state gives the wheel its value and
 * takes each change back from it.
 */
import { useState } from 'react';

import { TextVelmora } from '@/shared/texts/TextVelmora';
import { WheelPicker } from '@platform/WheelPicker';

import { Section } from '../Section';

/**
 * Indexes 0 to 11 give the values 9 to 20, labelled "9:00" to "20:00".
 */
const hours = Array.from({ length: 12 }, (_, index) => ({ value: index + 9, label: `${index + 9}:00` }));

export function WheelPickerSection() {
  const [hour, setHour] = useState(14);
  return (
    <Section title="WheelPicker">
      <WheelPicker
        testID="wheel"
        data={hours}
        value={hour}
        itemHeight={40}
        onValueChanged={({ item }) => setHour(item.value)}
      />
      <TextVelmora size={14}>{`chosen ${hour}`}</TextVelmora>
    </Section>
  );
}
