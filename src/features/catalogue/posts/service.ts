import { graphqlRequest } from '#/core/api/graphql';
import type {
  ApiCreatePostInput,
  ApiGetPostByIdQuery,
  ApiUpdatePostInput,
} from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { withoutEmpty } from '#/core/api/withoutEmpty';
import { sortByCreatedAtDesc, withIsoTimes } from '#/core/dates/createdAt';
import {
  CREATE_POST_MUTATION,
  GET_POST_BY_ID_QUERY,
  GET_POSTS_BY_ARTIST_PROFILE_QUERY,
  UPDATE_POST_MUTATION,
} from './documents';
import type { Post } from './records';

/** Newest first. */
export async function getPostByArtistProfile(profileId: string, userId?: string | null): Promise<Post[]> {
  const variables = userId ? { profileId, userId } : { profileId };
  const { getPostByArtistProfile: posts } = await graphqlRequest(
    GET_POSTS_BY_ARTIST_PROFILE_QUERY,
    variables,
  );
  return sortByCreatedAtDesc(posts.map(toPost), ({ createdAt }) => createdAt);
}

export async function getPostById(postId: string, userId?: string | null): Promise<Post | null> {
  const variables = userId ? { postId, userId } : { postId };
  const { getPostById: post } = await graphqlRequest(GET_POST_BY_ID_QUERY, variables);
  return post && toPost(post);
}

/** Null when the server doesn't tell what it has made. */
export async function createPost(post: ApiCreatePostInput): Promise<Post | null> {
  const input = { ...withoutEmpty(post), text: post.text };
  const { createPost: answer } = await graphqlRequest(CREATE_POST_MUTATION, { input });
  const { data } = requireSuccess(answer);
  return data ? toPost(data) : null;
}

/** What the input leaves out stays as it is. */
export async function updatePost(postId: string, input: ApiUpdatePostInput): Promise<void> {
  const { updatePost: answer } = await graphqlRequest(UPDATE_POST_MUTATION, { postId, input });
  requireSuccess(answer);
}

/** Who likes it is asked for separately. */
function toPost(post: NonNullable<ApiGetPostByIdQuery['getPostById']>): Post {
  return { ...withIsoTimes(post), likes: 0, isLiked: false };
}
