import { useState } from 'react';

import { TextField } from '@/shared/fields/TextField';
import { useLocale } from '@packages/localisation';

import { Section } from '../Section';

export function Fields() {
  const { getLocale } = useLocale();
  const [email, setEmail] = useState('ivan@velmora.ru');
  return (
    <Section title="TextField">
      <TextField label={getLocale('email')} value={email} onChangeText={setEmail} />
      <TextField label={getLocale('phone')} placeholder="+7" error={getLocale('fail_modal_title')} />
    </Section>
  );
}
