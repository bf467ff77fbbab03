import { View } from 'react-native';

import type { CompanyApplication } from '@/api/organizations';
import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { useAction } from '@/shared/useAction';
import { useCustomer } from '@packages/customer-profile';

import { RequisiteField } from '../RequisiteField';
import { useTyped } from '../useTyped';
import { submitCompany } from './submitCompany';

type Contact = CompanyApplication['contactPerson'];

/** Whom the service may ask about the company, and the end of its registration. */
export function ContactsCard({ route }: ScreenProps<'ContactsCard'>) {
  const { company, bank, typed } = route.params;
  const customer = useCustomer();
  // The customer's own data may come late: it fills only what nobody has touched.
  const [changes, change] = useTyped<Partial<Contact>>(typed, 'contact', () => ({}));
  const contactPerson: Contact = {
    fio: changes.fio ?? customer.fullName ?? '',
    phone: changes.phone ?? customer.phoneNumber ?? '',
    email: changes.email ?? customer.email ?? '',
  };
  const { run: submit, isRunning } = useAction(() => submitCompany({ ...company, bank, contactPerson }));

  return (
    <Page
      why="input_contacts"
      bottom={
        <StepButton
          locale="continue"
          disabled={Object.values(contactPerson).includes('')}
          pending={isRunning}
          onPress={submit}
        />
      }
    >
      <View>
        <RequisiteField
          title="FIO"
          text={contactPerson.fio}
          multiline
          onChangeText={(fio) => change({ fio })}
        />
        <RequisiteField
          title="phone"
          text={contactPerson.phone}
          keyboardType="phone-pad"
          onChangeText={(phone) => change({ phone })}
        />
        <RequisiteField
          title="email"
          text={contactPerson.email}
          keyboardType="email-address"
          autoCapitalize="none"
          onChangeText={(email) => change({ email })}
        />
      </View>
    </Page>
  );
}
