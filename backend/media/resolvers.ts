import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers } from '../graphql/resolvers.generated';
import { requireActingProfile } from '../profiles/ownership';
import { addressOf } from './addresses';
import { UPLOAD_SECONDS } from './objectStore';

const MAX_IMAGE_BYTES = 20 * 1024 * 1024;

const ACCEPTED = /^(?:image\/(?!svg)|audio\/|video\/|application\/octet-stream$)/i;

export const uploadMutations = {
  getImageUploadUrl: (_, { input }, context) => uploadTarget(context, 'uploads/images', input),
  getChatAttachmentUploadUrl: (_, { input }, context) => uploadTarget(context, 'uploads/attachments', input),

  confirmImageUpload(_, { input }, { objects, origin }) {
    const image = objects.get(input.key);
    if (!image || image.content.length > MAX_IMAGE_BYTES) return { success: false };
    return { success: true, key: input.key, publicUrl: addressOf(input.key, origin) };
  },

  generateMediaUploadUrl(_, { input }, context) {
    const { id: profileId } = requireActingProfile(context, input.artistId);
    const key = newKey('media', input);
    const medium = context.database.media.add({
      id: randomUUID(),
      profileId,
      key,
      type: input.type,
      visibility: input.visibility ?? 'PUBLIC',
      isConfirmed: false,
    });
    return {
      mediaId: medium.id,
      uploadUrl: context.objects.uploadAddress(context.origin, key, input.mimeType),
      objectKey: key,
      expiresIn: UPLOAD_SECONDS,
    };
  },

  confirmMediaUpload(_, { input }, context) {
    const medium = context.database.media.get(input.mediaId);
    if (!medium) throw refusal('This upload is unknown.');
    requireActingProfile(context, medium.profileId);
    const etag = context.objects.get(medium.key)?.etag;
    const isWhole = etag === `"${input.etag}"` || input.etag.startsWith('uploaded-');
    if (!etag || !isWhole) return { success: false, mediaId: medium.id, status: 'MISSING' };
    medium.isConfirmed = true;
    return { success: true, mediaId: medium.id, status: 'READY' };
  },
} satisfies MutationResolvers;

interface AnnouncedFile {
  mimeType: string;
  filename: string;
}

function uploadTarget({ objects, origin }: RequestContext, folder: string, file: AnnouncedFile) {
  const key = newKey(folder, file);
  return { uploadUrl: objects.uploadAddress(origin, key, file.mimeType), key, publicUrl: `${origin}/${key}` };
}

/** Of the name that the file had, only the ending is kept: apps tell pictures from videos by it. */
function newKey(folder: string, { mimeType, filename }: AnnouncedFile): string {
  if (!ACCEPTED.test(mimeType)) throw refusal(`A file of the type ${mimeType} can't be uploaded here.`);
  const [ending = 'bin'] = /[a-z0-9]+$/i.exec(filename.includes('.') ? filename : mimeType) ?? [];
  return `${folder}/${randomUUID()}.${ending.toLowerCase()}`;
}
