import { POST_TYPE } from '#/core/constants/postTypes';
import { toDateString } from '#/core/dates/calendar';
import { parseDateString } from '#/core/dates/dateText';
import { imageKeyFromUrl } from '#/core/images/imageKey';
import type { PlaceCoords } from '#/core/places/googlePlaces';
import { queryClient } from '#/core/query/queryClient';
import type { ArtistEventSummary, PublishedEvent } from '#/features/catalogue/events/records';
import {
  createEvent,
  getEventById,
  getEventsByProfileId,
  updateEvent,
} from '#/features/catalogue/events/service';
import { mapEventToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { showNewContent } from '#/features/catalogue/newContent';
import { toFeedAuthor } from '#/features/catalogue/posts/mappers';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import { getCachedProfile } from '#/features/profiles/queries';
import type { UploadKind, UploadWork } from '../uploads/uploadKind';
import { formatEventFormTime } from './eventTime';

export interface EventForm {
  title: string;
  /** "2027-01-15", or empty. */
  date: string;
  /** As typed. */
  time: string;
  venueName: string;
  address: string;
  /** Of the address. Null in an edit that leaves it as it is. 0 and 0 are looked up when the form is sent. */
  coords: PlaceCoords | null;
  details: string;
  /** Never empty: the first one has its field from the start. */
  ticketLinks: readonly string[];
  /** Undefined when nobody knows: then it stays as it is. */
  isExclusive: boolean | undefined;
  /** Chosen together. */
  cover: UploadAsset | null;
  feedPicture: UploadAsset | null;
  /** Where the edited event's own cover lies. */
  heldCoverUrl: string | null;
}

export const UNKNOWN_COORDS: PlaceCoords = { lat: 0, lng: 0 };

export const EMPTY_EVENT: EventForm = {
  title: '',
  date: '',
  time: '',
  venueName: '',
  address: '',
  coords: UNKNOWN_COORDS,
  details: '',
  ticketLinks: [''],
  isExclusive: false,
  cover: null,
  feedPicture: null,
  heldCoverUrl: null,
};

/**
 * Whether it is exclusive stands in the artist's list alone: without the list there is no form. Asked of the server: what
 * is cached may be older than the last change.
 */
export async function loadEventForm(eventId: string, profileId: string): Promise<EventForm | null> {
  const [event, list] = await Promise.all([getEventById(eventId), getEventsByProfileId(profileId)]);
  if (event?.profileId !== profileId) return null;
  const day = parseDateString(event.date);
  return {
    ...EMPTY_EVENT,
    title: event.title,
    date: day ? toDateString(day) : '',
    time: formatEventFormTime(event.time ?? ''),
    venueName: event.venueName ?? '',
    address: event.address ?? '',
    coords: null,
    details: event.eventDetails ?? '',
    ticketLinks: event.ticketPurchaseLinks.length > 0 ? event.ticketPurchaseLinks : [''],
    isExclusive: list.find(({ id }) => id === eventId)?.isExclusive,
    heldCoverUrl: event.coverImage,
  };
}

export const eventUpload: UploadKind<EventForm, string> = {
  itemType: POST_TYPE.EVENT,
  hidesReasons: true,
  async upload(work) {
    const { form, profileId, itemId, send } = work;
    const { title, date, time, venueName, address, coords, details, isExclusive } = form;
    const pictures = await uploadPictures(work);
    const input = {
      ...{ profileId, title, date, time, venueName, address, isExclusive },
      ...(coords && { latitude: coords.lat, longitude: coords.lng }),
      eventDetails: details,
      ticketPurchaseLinks: form.ticketLinks.map((link) => link.trim()).filter(Boolean),
      ...pictures,
    };
    if (itemId) return send(() => updateEvent(itemId, input));

    const event = await send(
      async (arrivedId) => (arrivedId ? updateEvent(arrivedId, input) : createEvent(input)),
      pictures.imageKey,
    );
    if (event) showNewEvent(event, form, profileId);
  },
  async findArrived(imageKey, _, profileId) {
    const events = await getEventsByProfileId(profileId);
    return events.find(({ coverImage }) => coverImage && imageKeyFromUrl(coverImage) === imageKey)?.id;
  },
  withoutLostFiles(form, ifThere) {
    const areThere = ifThere(form.cover) && ifThere(form.feedPicture);
    return areThere ? form : { ...form, cover: null, feedPicture: null };
  },
};

/** Side by side. Ends when both have settled. */
async function uploadPictures({ form, onProgress }: UploadWork<EventForm>) {
  const pictures = [form.cover, form.feedPicture];
  const sent = pictures.map((picture): number => (picture ? 0 : 1));
  const [cover, feedPicture] = await Promise.allSettled(
    pictures.map(
      (picture, index) =>
        picture &&
        uploadPublicImageResult(picture, (fraction) => {
          sent[index] = fraction;
          onProgress(sent.reduce((sum, share) => sum + share, 0) / sent.length);
        }),
    ),
  );
  const imageKey = keyOf(cover);
  const feedImageKey = keyOf(feedPicture);
  return { ...(imageKey && { imageKey }), ...(feedImageKey && { feedImageKey }) };
}

function keyOf(upload: PromiseSettledResult<{ key: string } | null> | undefined): string | undefined {
  if (upload?.status === 'rejected') throw upload.reason;
  return upload?.value?.key;
}

function showNewEvent(event: PublishedEvent, form: EventForm, profileId: string): void {
  const [coverImage = null] = event.images;
  const { id, title, address, date, time, isExclusive } = event;
  const listed: ArtistEventSummary = { id, title, address, date, time, isExclusive, coverImage };
  const inFeed = { ...event, coverImage: form.feedPicture?.uri ?? coverImage };
  const author = toFeedAuthor(getCachedProfile(queryClient, profileId));
  showNewContent(mapEventToFeedPost(inFeed, author), listed, profileId);
}
