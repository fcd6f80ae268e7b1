/*
 * Answers what a profile has saved, and saves or unsaves for it. A saved row holds the id of its
 * content but not the kind, so the kind shows in which records the id is found. The queries hand
 * savedBy a lookup for their kind; it checks who owns the profile, runs the lookup on that
 * profile's rows and leaves out those that give null. Saving checks first that the content can be
 * had, while unsaving needs no more than the row.
 */
import { randomUUID } from 'node:crypto';
import { findContent, mayOpen } from '../content/access';
import { findReachable, requireContent } from '../content/reachable';
import type { ArtistEvent } from '../events/records';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers, SavedContentType } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { streamOf } from '../media/playing';
import { albumAnswer, songAnswer } from '../music/resolvers';
import { findSong } from '../music/tracks';
import { pitchSummary, requirePitch } from '../pitches/pitches';
import { requirePledge } from '../pledges/resolvers';
import { postAnswer } from '../posts/resolvers';
import { requireActingProfile, requireOwnProfile } from '../profiles/ownership';
import { videoAnswer } from '../videos/resolvers';

export const libraryQueries = {
  myLibraryCounts(_, { profileId }, context) {
    // Goes through the profile's rows once for each kind. A saved song is null to the other
    // lookups and so counts under SONG alone.
    const count = (find: (id: string) => object | null) => savedBy(context, profileId, find).length;
    const counts = {
      SONG: count((id) => findReachable(context, 'SONG', id)),
      VIDEO: count((id) => findReachable(context, 'VIDEO', id)),
      ALBUM: count((id) => findReachable(context, 'ALBUM', id)),
      PLEDGE: count((id) => context.database.pledges.get(id)),
      POST: count((id) => findReachable(context, 'POST', id) ?? findReachable(context, 'EVENT', id)),
      PITCH: count((id) => context.database.pitches.get(id)),
    };
    // Summed before total joins the counts, or it would be counted in itself: 2 songs, 2 videos, 1
    // album and 2 posts make 7.
    const total = Object.values(counts).reduce((sum, of) => sum + of, 0);
    return { message: null, counts: { ...counts, total } };
  },

  getLibrarySongs: (_, { profileId }, context) => ({
    songs: savedBy(context, profileId, (id) => {
      const song = findSong(context, id);
      // A song the caller may not open stays in the list, only without an address to play it from.
      const stream = song && mayOpen(context, song) ? streamOf(context, song.mediaId) : null;
      return (
        song && { ...songAnswer(context, song), songUrl: stream?.url, songUrlExpiresIn: stream?.expiresIn }
      );
    }),
  }),
  getLibraryAlbums: (_, { profileId }, context) => ({
    albums: savedBy(context, profileId, (id) => {
      const album = findContent(context, context.database.albums, id);
      return album && albumAnswer(context, album);
    }),
  }),
  getLibraryVideos: (_, { profileId }, context) => ({
    videos: savedBy(context, profileId, (id) => {
      const video = findContent(context, context.database.videos, id);
      return video && videoAnswer(context, video);
    }),
  }),
  getLibraryPosts: (_, { profileId }, context) => ({
    posts: savedBy(context, profileId, (id) => {
      const post = findContent(context, context.database.posts, id);
      // Events are saved as posts, so an id that is no post is tried as an event. The count for
      // POST does the same, which keeps number and list in step.
      if (post) return { ...postAnswer(context, post), isPublished: post.isPublished };
      const event = findContent(context, context.database.events, id);
      return event && eventAsPost(context, event);
    }),
  }),
  getLibraryPitches: (_, { profileId }, context) => ({
    pitches: savedBy(context, profileId, (id) => {
      const pitch = context.database.pitches.get(id);
      return pitch && pitchSummary(context, pitch, profileId);
    }),
  }),
} satisfies QueryResolvers;

/** What the caller's profile has saved of one kind and still exists, last saved first. */
function savedBy<Answer extends object>(
  context: RequestContext,
  profileId: string,
  find: (contentId: string) => Answer | null,
): (Answer & { savedAt: string })[] {
  const { id } = requireOwnProfile(context, profileId);
  // The order comes from turning round the rows as they are stored; savedAt isn't compared.
  const saved = context.database.savedContent.filter((row) => row.profileId === id).reverse();
  return saved.flatMap(({ contentId, savedAt }) => {
    const answer = find(contentId);
    // An empty array vanishes in flatMap, so a row whose content isn't found is skipped here but
    // stays in the database.
    return answer ? { ...answer, savedAt } : [];
  });
}

/**
 * Gives an event the shape of a post: the title becomes the text and the cover the only picture.
 * Without a cover the list of pictures is empty.
 */
function eventAsPost({ database, origin }: RequestContext, event: ArtistEvent) {
  const { id, profileId, title, cover, isExclusive, isPublished, createdAt, updatedAt } = event;
  const picture = addressOf(cover, origin);
  return {
    userId: database.profiles.get(profileId)?.userId ?? '',
    text: title,
    images: picture ? [picture] : [],
    ...{ id, profileId, isExclusive, isPublished, createdAt, updatedAt },
  };
}

export const libraryMutations = {
  saveContent(_, { profileId, contentId, contentType }, context) {
    const { savedContent } = context.database;
    const { id, userId } = requireActingProfile(context, profileId);
    requireSavable(context, contentType, contentId);
    // A row that is already there is answered unchanged, with its first savedAt, so saving again
    // neither doubles it nor moves it up.
    const saved =
      savedContent.find((row) => row.profileId === id && row.contentId === contentId) ??
      savedContent.add({ id: randomUUID(), profileId: id, contentId, savedAt: new Date().toISOString() });
    return { ...saved, userId, contentType, createdAt: saved.savedAt };
  },

  unsaveContent(_, { profileId, contentId }, context) {
    const { savedContent } = context.database;
    const { id } = requireActingProfile(context, profileId);
    // The content itself isn't looked up, so something that is gone can still be unsaved.
    const saved = savedContent.find((row) => row.profileId === id && row.contentId === contentId);
    if (saved) savedContent.delete(saved.id);
    return { success: true, message: 'It is no longer saved.' };
  },
} satisfies MutationResolvers;

function requireSavable(context: RequestContext, type: SavedContentType, id: string): void {
  if (type === 'PITCH') return void requirePitch(context, id);
  if (type === 'PLEDGE') return void requirePledge(context, id);
  // The request has no kind of its own for events: they arrive as POST, and without this step
  // their ids would be looked for among the posts.
  const isEvent = type === 'POST' && context.database.events.get(id) !== null;
  requireContent(context, isEvent ? 'EVENT' : type, id);
}
