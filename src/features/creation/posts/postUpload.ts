import { POST_TYPE } from '#/core/constants/postTypes';
import { imageKeyFromUrl } from '#/core/images/imageKey';
import { queryClient } from '#/core/query/queryClient';
import { showNewContent } from '#/features/catalogue/newContent';
import { mapPostToFeedPost, toFeedAuthor } from '#/features/catalogue/posts/mappers';
import {
  createPost,
  getPostByArtistProfile,
  getPostById,
  updatePost,
} from '#/features/catalogue/posts/service';
import type { UploadAsset } from '#/features/media/uploads/records';
import { uploadPublicImageResult } from '#/features/media/uploads/service';
import { getCachedProfile } from '#/features/profiles/queries';
import type { UploadKind, UploadWork } from '../uploads/uploadKind';

export const MAX_POST_IMAGES = 10;

export interface PostForm {
  text: string;
  /** Addresses of the edited post's pictures that stay. */
  keptImages: readonly string[];
  /** They come after the kept ones. */
  newPhotos: readonly UploadAsset[];
  isExclusive: boolean;
}

export const EMPTY_POST: PostForm = { text: '', keptImages: [], newPhotos: [], isExclusive: false };

export async function loadPostForm(postId: string, profileId: string): Promise<PostForm | null> {
  const post = await getPostById(postId);
  if (post?.profileId !== profileId) return null;
  return { text: post.text ?? '', keptImages: post.images, newPhotos: [], isExclusive: post.isExclusive };
}

export const postUpload: UploadKind<PostForm, readonly string[]> = {
  itemType: POST_TYPE.POST,
  async upload(work) {
    const { form, profileId, itemId, send } = work;
    const newKeys = await uploadPhotos(work);
    const imageKeys = [...form.keptImages.map(imageKeyFromUrl), ...newKeys];
    const input = { profileId, text: form.text.trim(), imageKeys, isExclusive: form.isExclusive };
    if (itemId) return send(() => updatePost(itemId, input));

    const post = await send(
      async (arrivedId) => (arrivedId ? updatePost(arrivedId, input) : createPost(input)),
      newKeys,
    );
    if (!post) return;
    const author = toFeedAuthor(getCachedProfile(queryClient, profileId));
    showNewContent(mapPostToFeedPost(post, author), post, profileId);
  },
  async findArrived(imageKeys, _, profileId) {
    const posts = await getPostByArtistProfile(profileId);
    return posts.find(({ images }) => images.some((url) => imageKeys.includes(imageKeyFromUrl(url))))?.id;
  },
  withoutLostFiles: (form, ifThere) => ({ ...form, newPhotos: form.newPhotos.filter(ifThere) }),
};

/** One after the other, as their order is the post's. */
async function uploadPhotos({ form, onProgress }: UploadWork<PostForm>): Promise<string[]> {
  const keys: string[] = [];
  for (const photo of form.newPhotos) {
    const share = (fraction: number) => onProgress((keys.length + fraction) / form.newPhotos.length);
    const { key } = await uploadPublicImageResult(photo, share);
    keys.push(key);
  }
  return keys;
}
