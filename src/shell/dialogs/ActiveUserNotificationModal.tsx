/*
 * Picks the notice's title and body in the customer's language and shows them in a modal window,
 * whose button closes it.
 */
import type { ActiveUserNotification } from '@/api/client';
import { ModalWindow } from '@/shared/dialogs/ModalWindow';
import { pickText, useLocale } from '@packages/localisation';

type ActiveUserNotificationModalProps = {
  modalVisible: boolean;
  modalClose: () => void;
  onTransparentButtonPress?: () => void;
  userNotifications?: ActiveUserNotification | null;
};

/** @public A notice for the customer. Nothing opens it yet: the service has not said when. */
export function ActiveUserNotificationModal({
  userNotifications,
  ...rest
}: ActiveUserNotificationModalProps) {
  const { getLocale, lang } = useLocale();
  // A notice that is null or undefined stays so, and the window then gets neither a title nor a
  // text.
  const notice = userNotifications && pickText(userNotifications, lang);
  return (
    <ModalWindow
      {...rest}
      title={notice?.title}
      text={notice?.body}
      closeIconVisible
      buttonText={getLocale('clear')}
      onButtonPress={rest.modalClose}
    />
  );
}
