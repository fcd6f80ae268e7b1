import { extractVideoId, POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { getRouteParam } from './parameters';

/** Parameters of "/feed" by which a screen asks the artist's own profile to edit something: at most one has a value. */
export const NO_EDIT_REQUEST = {
  editPostId: undefined,
  editSongId: undefined,
  editEventId: undefined,
  editAlbumId: undefined,
  editVideoId: undefined,
  editCompetitionId: undefined,
};

export type EditRequest = Partial<Record<keyof typeof NO_EDIT_REQUEST, string>>;

const PARAMETERS: Record<PostType, keyof EditRequest> = {
  [POST_TYPE.POST]: 'editPostId',
  [POST_TYPE.SONG]: 'editSongId',
  [POST_TYPE.EVENT]: 'editEventId',
  [POST_TYPE.ALBUM]: 'editAlbumId',
  [POST_TYPE.VIDEO]: 'editVideoId',
  [POST_TYPE.COMPETITION]: 'editCompetitionId',
};

/** The id may be that of an item in the feed. */
export function editRequestFor(postType: PostType, id: string): EditRequest {
  return { [PARAMETERS[postType]]: postType === POST_TYPE.VIDEO ? extractVideoId(id) : id };
}

export function readEditRequest(
  params: Record<string, string | string[] | undefined>,
): { postType: PostType; id: string } | null {
  for (const postType of Object.values(POST_TYPE)) {
    const id = getRouteParam(params[PARAMETERS[postType]]);
    if (id) return { postType, id };
  }
  return null;
}
