import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { getImageSource, type ImageSource, resolveProfilePictureUrl } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { getProfile } from '#/features/profiles/service';
import { notificationPicture } from '../notificationPicture';
import { type AppNotification, dataOf, kindsOf } from '../records';

/** The picture of whoever did it. What notifications lack is looked for in the profiles. */
export function useActivityPictures(notifications: AppNotification[]) {
  const missing = notifications
    .filter((one) => !notificationPicture(one))
    .flatMap((one) => actorId(one) ?? []);
  const ids = [...new Set(missing)].sort();
  const { data: found } = useQuery({
    queryKey: ['activity-artist-avatars', ids],
    queryFn: ids.length > 0 ? () => findPictures(ids) : skipToken,
    placeholderData: keepPreviousData,
  });

  /** Null: nobody has done it, as with a notice of Tolvenrik's own. */
  return (notification: AppNotification): ImageSource | null =>
    notificationPicture(notification) ??
    getImageSource(found?.[actorId(notification) ?? '']) ??
    (isSomebodys(notification) ? SHIPPED_PICTURES.noProfilePicture : null);
}

const isSomebodys = (notification: AppNotification): boolean =>
  Boolean(notification.sender || notification.senderUserId || dataOf(notification, 'artistId'));

/** Of a subscription, the id is that of the artist who is subscribed to. */
function actorId(notification: AppNotification): string | undefined {
  return kindsOf(notification).includes('subscribe') ? undefined : dataOf(notification, 'artistId');
}

/** Who can't be asked about has none. */
async function findPictures(ids: string[]): Promise<Record<string, string | null>> {
  const pictures = ids.map((id) =>
    getProfile(id).then(
      ({ profilePicture }) => resolveProfilePictureUrl(profilePicture),
      () => null,
    ),
  );
  const found = await Promise.all(pictures);
  return Object.fromEntries(ids.map((id, index) => [id, found[index] ?? null]));
}
