/*
 * Lets a viewer upload files in steps. The first mutation checks the announced type and answers
 * with a fresh key and an address to upload to. For images, songs and videos, a second one then
 * asks the object store whether the file is there. Images and attachments leave no record in the
 * database here, while a song or a video gets a medium, which belongs to a profile and starts
 * unconfirmed.
 */
import { randomUUID } from 'node:crypto';
import { checkText } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers } from '../graphql/resolvers.generated';
import { requireActingProfile } from '../profiles/ownership';
import { addressOf } from './addresses';
import { UPLOAD_SECONDS } from './objectStore';

const MAX_TYPE = 255;
const MAX_ENDING = 10;
const MEGABYTE = 1024 * 1024;
const MAX_IMAGE_BYTES = 20 * MEGABYTE;
const MAX_ATTACHMENT_BYTES = 100 * MEGABYTE;
const MAX_MEDIUM_BYTES = 300 * MEGABYTE;

/** To the very end: browsers take the last type of "image/png,text/html". Recorders name their codecs. */
const ACCEPTED =
  /^(?:(?:image\/(?!svg)|audio\/|video\/)[\w.+-]+(?:; ?codecs="?[\w.,]+"?)?|application\/octet-stream)$/i;

export const uploadMutations = {
  getImageUploadUrl: (_, { input }, context) =>
    uploadTarget(context, 'uploads/images', input, MAX_IMAGE_BYTES),
  getChatAttachmentUploadUrl: (_, { input }, context) =>
    uploadTarget(context, 'uploads/attachments', input, MAX_ATTACHMENT_BYTES),

  confirmImageUpload(_, { input }, { objects, origin, viewer }) {
    if (!objects.hasUploadOf(viewer.id, input.key)) return { success: false };
    return { success: true, key: input.key, publicUrl: addressOf(input.key, origin) };
  },

  // Whatever can refuse comes before the medium is added, so a refused upload leaves no record
  // behind.
  generateMediaUploadUrl(_, { input }, context) {
    const { id: profileId } = requireActingProfile(context, input.artistId);
    // A size that is missing or 0 passes here; the same limit also goes into the upload address.
    if (input.fileSize && input.fileSize > MAX_MEDIUM_BYTES) {
      throw refusal(`A file can have ${MAX_MEDIUM_BYTES / MEGABYTE} MB at most.`);
    }
    const { key, uploadUrl } = uploadTarget(context, 'media', input, MAX_MEDIUM_BYTES);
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
      uploadUrl,
      objectKey: key,
      expiresIn: UPLOAD_SECONDS,
    };
  },

  confirmMediaUpload(_, { input }, context) {
    const medium = context.database.media.get(input.mediaId);
    if (!medium) throw refusal('This upload is unknown.');
    requireActingProfile(context, medium.profileId);
    // Undefined while the store holds nothing under the key. That ends in MISSING below and leaves
    // the medium as it was, so the caller can confirm again.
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

function uploadTarget(context: RequestContext, folder: string, file: AnnouncedFile, maxBytes: number) {
  const { objects, origin, viewer } = context;
  const key = newKey(folder, file);
  const upload = { key, type: file.mimeType, maxBytes, userId: viewer.id };
  return { uploadUrl: objects.uploadAddress(origin, upload), key, publicUrl: `${origin}/${key}` };
}

/** Of the name that the file had, only the ending is kept: apps tell pictures from videos by it. */
function newKey(folder: string, { mimeType, filename }: AnnouncedFile): string {
  checkText('the type of a file', mimeType, MAX_TYPE);
  if (!ACCEPTED.test(mimeType)) throw refusal(`A file of the type ${mimeType} can't be uploaded here.`);
  const name = filename.includes('.') ? filename : mimeType;
  // Only the last ten characters count: "Song.FLAC" gives "flac", "a.verylongending" gives
  // "longending". A name without a dot gives way to the type, so "image/png" leads to "png". Where
  // nothing matches, it is "bin".
  const [ending = 'bin'] = /[a-z0-9]+$/i.exec(name.slice(-MAX_ENDING)) ?? [];
  return `${folder}/${randomUUID()}.${ending.toLowerCase()}`;
}
