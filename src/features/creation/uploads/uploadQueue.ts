// Sends what an artist publishes: one job runs, the others wait.
import { create } from 'zustand';
import { canceledError } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { withoutFieldNames } from '#/core/api/fieldNames';
import { messageOf } from '#/core/api/messageOf';
import { createOnceSender } from '#/core/api/onceSender';
import type { PostType } from '#/core/constants/postTypes';
import { onPersonLeaves, rememberPerson } from '#/core/session/personLeaves';
import { refreshPublished } from '#/features/catalogue/newContent';
import { withOwnCopies } from '#/features/media/files/formFiles';
import { isUploadError } from '#/features/media/uploads/uploadErrors';
import { wait } from '#/platform/phoneClock';
import { whileUploading } from '#/platform/whileUploading';
import { changeJob, failJob, restoreUploads, startJob, useUploads } from './uploadJobs';
import type { UploadKind, UploadTarget, UploadWork } from './uploadKind';

/** The sheet is gone before anything moves. */
export const UPLOAD_STATUS_SHOW_DELAY_MS = 320;

/** The files' share of the bar; the request that publishes takes the rest. */
const MEDIA_WEIGHT = 0.9;

/** Of the job that runs. */
export const useUploadProgress = create<{ progress: number }>()(() => ({ progress: 0 }));

const raiseProgress = (progress: number) =>
  useUploadProgress.setState((before) => ({ progress: Math.min(Math.max(before.progress, progress), 1) }));

let lastJob = Promise.resolve();
let resumption: Promise<void> | undefined;

onPersonLeaves(() => {
  lastJob = Promise.resolve();
  resumption = undefined;
});

type Finders = Record<PostType, Pick<UploadKind<never, never>, 'findArrived'>>;

/** For whoever shows uploads: finds out, once a session, what became of those that had left when the last one ended. */
export function resumeUploads(kinds: Finders): Promise<void> {
  resumption ??= resume(kinds);
  return resumption;
}

async function resume(kinds: Finders): Promise<void> {
  await restoreUploads();
  const isStillHere = rememberPerson();
  const jobs = useUploads.getState().jobs.filter(({ phase, sent }) => phase === 'uploading' && sent);
  await Promise.all(
    jobs.map(async ({ id, itemType, profileId, sent, form }) => {
      const search = kinds[itemType].findArrived(sent as never, form as never, profileId);
      const arrivedId = await search.catch(() => undefined);
      // Their next session finds it out.
      if (!isStillHere()) return;
      changeJob(id, { phase: arrivedId ? 'success' : 'error' });
      if (arrivedId) refreshPublished(itemType, profileId);
    }),
  );
}

/** `former` is the failed job whose form this one has taken over. */
export function sendOff<Form, Sent>(
  kind: UploadKind<Form, Sent>,
  target: UploadTarget,
  form: Form,
  former?: number,
): void {
  const isStillHere = rememberPerson();
  const sheetIsGone = wait(UPLOAD_STATUS_SHOW_DELAY_MS);
  const job = startJob(kind, target, form, former);
  const { id, itemType, profileId, itemId, sent } = job;
  const ownForm = withOwnCopies(form).then((own) => {
    changeJob(id, { form: own });
    return own;
  });

  const findArrived = (what: unknown) => async () => kind.findArrived(what as Sent, await ownForm, profileId);
  const once = createOnceSender(sent === undefined ? [] : [findArrived(sent)]);
  const reach = (progress: number) => isStillHere() && raiseProgress(progress);
  const work: Omit<UploadWork<Form, Sent>, 'form' | 'itemId'> = {
    profileId,
    onProgress: (fraction) => reach(fraction * MEDIA_WEIGHT),
    async send(request, justSent) {
      if (!isStillHere()) throw canceledError();
      reach(MEDIA_WEIGHT);
      if (justSent === undefined) return request();
      return once.send((arrivedId) => {
        if (!arrivedId) changeJob(id, { sent: justSent });
        return request(arrivedId);
      }, findArrived(justSent));
    },
  };

  const publish = async () => {
    await sheetIsGone;
    if (!isStillHere()) return;
    useUploadProgress.setState({ progress: 0 });
    try {
      const form = await ownForm;
      // The first attempt may have come through since the form was opened: then this one changes it.
      await kind.upload({ ...work, form, itemId: itemId ?? (await once.findArrived()) ?? null });
      if (!isStillHere()) return;
      refreshPublished(itemType, profileId);
      reach(1);
      changeJob(id, { phase: 'success' });
    } catch (error) {
      if (!isStillHere()) return;
      console.error(`Something of the kind "${itemType}" was not published`, messageOf(error));
      // It may be gone, or changed though no answer has said so.
      if (itemId) refreshPublished(itemType, profileId);
      const isForNobody = kind.hidesReasons || isUploadError(error);
      failJob(job, isForNobody ? '' : withoutFieldNames(explain(error, '')));
    }
  };
  const before = lastJob;
  // From now on: once the artist has left the app, it gets no time of its own any more.
  lastJob = whileUploading(() => before.then(publish));
}
