/*
 * Shows text fields in their main states: filled, with an error, locked, with a leading icon and
 * with an element at the end.
 */
import Check from 'lucide-react-native/icons/check';
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { LockedField } from '@/shared/fields/LockedField';
import { TextField } from '@/shared/fields/TextField';
import { Icon } from '@/shared/Icon';

import { Section } from '../Section';

export function Fields() {
  // Bound to the first field alone; the other fields get neither a value nor a change handler from
  // here.
  const [email, setEmail] = useState('ivan@velmora.ru');
  return (
    <Section title="TextField">
      <TextField label="email" value={email} onChangeText={setEmail} />
      <TextField label="phone" placeholder="+7" error="fail_modal_title" />
      <LockedField label="phone">+7 900 123 45 67</LockedField>
      <TextField accessibilityLabel="FAQ" icon={Search} placeholder="FAQ" />
      <TextField label="email" end={<Icon of={Check} color={APP_COLORS.VELMORA_BLUE} />} />
    </Section>
  );
}
