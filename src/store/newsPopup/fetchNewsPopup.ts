/*
 * Loads the popup notifications and replaces the stored news with them, translated into the
 * store's own item type.
 */
import { getPopupNotifications } from '@/api/client';
import type { PopupNotification } from '@/api/client';
import { getPublicPictureUrl } from '@/api/getPublicPictureUrl';
import { isGoodAnswer } from '@/api/isGoodAnswer';

import { createFetchAction } from '../createFetchAction';
import { NEWS_POPUP_ITEM_TYPES, newsPopupActions } from './newsPopupSlice';
import type { NewsPopupItem } from './newsPopupSlice';

/**
 * A bad answer stores an empty list, so earlier news disappear rather than stay.
 */
export const fetchNewsPopup = createFetchAction('newsPopup/fetchNewsPopup', getPopupNotifications, (answer) =>
  newsPopupActions.setAll(isGoodAnswer(answer) ? answer.map(toNewsPopupItem) : []),
);

/**
 * The callback above uses this constant only after an answer has come, when it is already defined.
 * Without a picture `image` stays undefined, so no address is built from an empty value.
 */
const toNewsPopupItem = (notification: PopupNotification): NewsPopupItem => ({
  id: notification._id,
  type: NEWS_POPUP_ITEM_TYPES.DEFAULT,
  startDate: notification.startDate,
  endDate: notification.endDate,
  title: notification.title,
  text1: notification.mainText,
  image: notification.image ? { uri: getPublicPictureUrl(notification.image) } : undefined,
  text2: notification.additionalText,
});
