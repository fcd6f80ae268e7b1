import { checkDay, checkFilledText, checkList, checkNumber, checkText } from '../checks';
import { findContent, listContent, mayOpen } from '../content/access';
import { changedContent, newContent, requireOwnContent } from '../content/changes';
import { deleteContent } from '../content/deletion';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { ownFileKey } from '../media/ownFiles';
import { notifyFollowers } from '../notifications/publishing';
import { requireActingArtist } from '../profiles/ownership';
import { findNearbyEvents } from './nearby';
import type { ArtistEvent } from './records';

const MAX_NAME = 200;
const MAX_TIME = 20;
const MAX_DETAILS = 5000;
const MAX_LINKS = 20;
const MAX_LINK = 2000;

export const eventQueries = {
  getEventsByProfileId: (_, { artistProfileId }, context) =>
    listContent(context, context.database.events, artistProfileId).map((event) =>
      eventAnswer(context, event),
    ),
  getNearbyEvents: (_, place, context) =>
    findNearbyEvents(context, place).map(({ event, distanceKm }) => ({
      ...eventAnswer(context, event),
      distanceKm,
    })),
  getEventById(_, { eventId }, context) {
    const event = findContent(context, context.database.events, eventId);
    return event && eventAnswer(context, event);
  },
} satisfies QueryResolvers;

export const eventMutations = {
  createEvent(_, { input }, context) {
    const { id: profileId } = requireActingArtist(context, input.profileId);
    const event = context.database.events.add({
      ...newContent(profileId, { ...input, isPublished: true }),
      title: checkTitle(input.title),
      date: checkDay('a date', input.date),
      time: checkTime(input.time),
      venueName: checkVenue(input.venueName),
      address: checkAddress(input.address),
      latitude: checkLatitude(input.latitude),
      longitude: checkLongitude(input.longitude),
      details: checkDetails(input.eventDetails),
      ticketLinks: checkLinks(input.ticketPurchaseLinks),
      cover: input.imageKey ? ownFileKey(context, input.imageKey) : null,
      feedPicture: input.feedImageKey ? ownFileKey(context, input.feedImageKey) : null,
    });
    notifyFollowers(context, 'event', event);
    return { success: true, message: 'The event is out.', data: publishedAnswer(context, event) };
  },
  updateEvent(_, { eventId, input }, context) {
    const event = requireOwnContent(context, context.database.events, eventId, input.profileId);
    const changes: Partial<ArtistEvent> = changedContent(event, input);
    if (input.title !== undefined) changes.title = checkTitle(input.title);
    if (input.date !== undefined) changes.date = checkDay('a date', input.date ?? '');
    if (input.time !== undefined) changes.time = checkTime(input.time);
    if (input.venueName !== undefined) changes.venueName = checkVenue(input.venueName);
    if (input.address !== undefined) changes.address = checkAddress(input.address);
    if (input.latitude !== undefined) changes.latitude = checkLatitude(input.latitude);
    if (input.longitude !== undefined) changes.longitude = checkLongitude(input.longitude);
    if (input.eventDetails !== undefined) changes.details = checkDetails(input.eventDetails);
    if (input.ticketPurchaseLinks !== undefined) changes.ticketLinks = checkLinks(input.ticketPurchaseLinks);
    const pictures = [event.cover, event.feedPicture];
    const pictureOf = (key: string | null) => (key ? ownFileKey(context, key, pictures) : null);
    if (input.imageKey !== undefined) changes.cover = pictureOf(input.imageKey);
    if (input.feedImageKey !== undefined) changes.feedPicture = pictureOf(input.feedImageKey);
    Object.assign(event, changes);
    return { success: true, message: 'The event is changed.' };
  },
  deleteEvent: (_, { eventId, profileId }, context) =>
    deleteContent(context, context.database.events, eventId, profileId),
} satisfies MutationResolvers;

type Sent = string | null | undefined;
const checkTitle = (text: Sent) => checkFilledText('a title', text ?? '', MAX_NAME);
const checkTime = (text: Sent) => checkFilledText('a time', text ?? '', MAX_TIME);
const checkVenue = (text: Sent) => checkFilledText('a venue', text ?? '', MAX_NAME);
const checkAddress = (text: Sent) => checkFilledText('an address', text ?? '', MAX_NAME);
const checkDetails = (text: Sent) => checkText('the details', text ?? '', MAX_DETAILS);
const checkLatitude = (degrees: number | null | undefined) =>
  checkNumber('the latitude', degrees ?? 0, -90, 90);
const checkLongitude = (degrees: number | null | undefined) =>
  checkNumber('the longitude', degrees ?? 0, -180, 180);
const checkLinks = (links: readonly string[] | null | undefined) =>
  checkList('links', links ?? [], MAX_LINKS).map((link) => checkText('a link', link, MAX_LINK));

export function eventAnswer(context: RequestContext, event: ArtistEvent) {
  const { id, profileId, title, date, isExclusive, cover } = event;
  const artist = context.database.profiles.get(profileId);
  return {
    ...{ id, profileId, title, date, isExclusive },
    artistName: artist?.fullName,
    artistPicture: addressOf(artist?.picture ?? null, context.origin),
    coverImage: addressOf(cover, context.origin),
    ...whatIsToldOf(context, event),
  };
}

/** Who hasn't paid for an exclusive event isn't told when and where it is. */
export function whatIsToldOf(context: RequestContext, event: ArtistEvent) {
  if (!mayOpen(context, event)) return { ticketPurchaseLinks: [] };
  const { time, address, venueName, details, ticketLinks } = event;
  return { time, address, venueName, eventDetails: details, ticketPurchaseLinks: ticketLinks };
}

function publishedAnswer({ database, origin }: RequestContext, event: ArtistEvent) {
  const { cover, details, ticketLinks, ...told } = event;
  const image = addressOf(cover, origin);
  return {
    ...told,
    userId: database.profiles.get(event.profileId)?.userId ?? '',
    eventDetails: details,
    ticketPurchaseLinks: ticketLinks,
    images: image ? [image] : [],
  };
}
