/*
 * Sends five independent requests by way of the store and waits for none of them, so a slow one
 * does not hold up the others or the caller. It uses the store itself rather than a hook, which
 * lets code outside of components call it, as `catchUp` does.
 */
import { fetchAdditionalDriverInvites } from '@/store/additionalDriverInvites/fetchAdditionalDriverInvites';
import { fetchAdditionalPeriodApplications } from '@/store/additionalPeriodApplications/fetchAdditionalPeriodApplications';
import { fetchClientBanners } from '@/store/clientBanners/fetchClientBanners';
import { fetchNewsPopup } from '@/store/newsPopup/fetchNewsPopup';
import { store } from '@/store/store';
import { fetchUsersDocsExpirationOrDuplicates } from '@/store/userDocumentsModals/fetchUsersDocsExpirationOrDuplicates';

/** Asks the backend what this customer should see: banners, and the dialogs that open by themselves. */
export function reloadDialogData() {
  void store.dispatch(fetchAdditionalDriverInvites());
  void store.dispatch(fetchAdditionalPeriodApplications());
  void store.dispatch(fetchClientBanners());
  void store.dispatch(fetchUsersDocsExpirationOrDuplicates());
  void store.dispatch(fetchNewsPopup());
}
