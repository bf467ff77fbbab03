import { StyleSheet, View } from 'react-native';

import { formatPhone } from '@/base/formatPhone';
import { NeedUploadDocumentsBanner } from '@/shared/banners/NeedUploadDocumentsBanner';
import { Notice } from '@/shared/cards/Notice';
import { LockedField } from '@/shared/fields/LockedField';
import { Page } from '@/shared/pages/Page';
import { useCustomer } from '@packages/customer-profile';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { DeletionSheets } from '../AccountDeletion/DeletionSheets';
import { useAccountDeletion } from '../AccountDeletion/useAccountDeletion';
import { DeletionEntry } from './DeletionEntry';
import { EmailField } from './EmailField';
import { PinSettings } from './PinSettings';

/** What the service knows of the customer, how the application is locked, and the way to leave for good. */
export function Profile() {
  const { getLocale } = useLocale();
  const { firstName, lastName, phoneNumber, email } = useCustomer();
  const deletion = useAccountDeletion();
  return (
    <>
      <Page>
        {deletion.isOffline && <Notice kind="soon" locale="no_internet" />}
        <View style={styles.fields}>
          {firstName && (
            <LockedField labelText={`${getLocale('name')}/${getLocale('surname')}`}>
              {[firstName, lastName].filter(Boolean).join(' ')}
            </LockedField>
          )}
          <LockedField label="phone">{phoneNumber ? formatPhone(phoneNumber) : ''}</LockedField>
          <EmailField email={email ?? ''} isAwaited={!phoneNumber && deletion.isLoading} />
        </View>
        <NeedUploadDocumentsBanner />
        <PinSettings />
        {!deletion.isLoading && <DeletionEntry {...deletion} />}
      </Page>
      <DeletionSheets {...deletion} />
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: scaleVertical(16) } });
