import { graphqlRequest } from '#/core/api/graphql';
import type { ApiGetPostByIdQuery } from '#/core/api/operations.generated';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import { GET_POST_BY_ID_QUERY, GET_POSTS_BY_ARTIST_PROFILE_QUERY } from './documents';
import type { Post } from './records';

/** Newest first. */
export async function getPostByArtistProfile(profileId: string, userId?: string | null): Promise<Post[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getPostByArtistProfile: posts } = await graphqlRequest(
    GET_POSTS_BY_ARTIST_PROFILE_QUERY,
    variables,
  );
  return sortByCreatedAtDesc((posts ?? []).map(toPost), ({ createdAt }) => createdAt);
}

export async function getPostById(postId: string, userId?: string | null): Promise<Post | null> {
  const variables = userId ? { postId, userId } : { postId };
  const { getPostById: post } = await graphqlRequest(GET_POST_BY_ID_QUERY, variables);
  return post && toPost(post);
}

/** Who likes it is asked for separately. */
function toPost(post: NonNullable<ApiGetPostByIdQuery['getPostById']>): Post {
  return { ...withIsoTimes(post), likes: 0, isLiked: false };
}
