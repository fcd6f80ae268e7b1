import { toFileAddress } from '#/core/api/fileAddress';
import { getImageSource, type ImageSource, resolveProfilePictureUrl } from '#/core/images/imageSource';
import { type AppNotification, dataOf } from './records';

/** Of whoever did it, as far as the notification has one. */
export function notificationPicture(notification: AppNotification): ImageSource | undefined {
  const urls = [dataOf(notification, 'artistProfileUrl'), notification.sender?.profileUrl];
  const url = urls.map(resolveProfilePictureUrl).find(Boolean);
  return getImageSource(url && toFileAddress(url));
}
