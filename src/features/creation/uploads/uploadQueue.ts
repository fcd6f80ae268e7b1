// What an artist has sent off. One job runs, the others wait, and none is dropped: a failed one keeps its form.
import { create } from 'zustand';
import { canceledError } from '#/core/api/appError';
import { messageOf } from '#/core/api/messageOf';
import type { PostType } from '#/core/constants/postTypes';
import { onPersonLeaves, rememberPerson } from '#/core/session/personLeaves';
import { refreshPublished } from '#/features/catalogue/newContent';
import type { OnUploadProgress } from '#/features/media/uploads/records';

/** The sheet is gone before anything moves. */
export const UPLOAD_STATUS_SHOW_DELAY_MS = 320;

/** The files' share of the bar; the request that publishes takes the rest. */
const MEDIA_WEIGHT = 0.9;

/** The profile for which something is published, and what is edited there. */
export interface UploadTarget {
  profileId: string;
  /** Null: something new. */
  itemId: string | null;
}

type FindArrived = () => Promise<string | undefined>;

export interface UploadWork<Form> extends UploadTarget {
  form: Form;
  /** How much of all the files is up, from 0 to 1. It may fall: the bar doesn't. */
  onProgress: OnUploadProgress;
  /**
   * Sends the request that publishes, unless the person has left. Its answer can get lost although it was carried out:
   * for something new, `findArrived` then answers with its id. It goes by what is unique, the files' keys or ids.
   */
  send: <Answer>(request: () => Promise<Answer>, findArrived?: FindArrived) => Promise<Answer>;
}

/** How one kind of content is published and edited. */
export interface UploadKind<Form> {
  itemType: PostType;
  /** Ends when all its uploads have settled. An error's message is shown as it is; an empty one names the kind. */
  upload: (work: UploadWork<Form>) => Promise<void>;
  /** Whatever goes wrong, the artist reads only that this kind of thing couldn't be uploaded. */
  hidesReasons?: boolean;
}

export interface UploadJob extends UploadTarget {
  id: number;
  itemType: PostType;
  form: unknown;
  phase: 'uploading' | 'success' | 'error';
  progress: number;
  errorMessage: string;
  findArrived?: FindArrived;
  /** The artist knows how it has ended. */
  isTold: boolean;
}

export const useUploadQueue = create<{ jobs: readonly UploadJob[] }>()(() => ({ jobs: [] }));

let lastJob = Promise.resolve();
let count = 0;

onPersonLeaves(() => {
  lastJob = Promise.resolve();
  useUploadQueue.setState({ jobs: [] });
});

/** `former` is the failed job whose form this one has taken over. */
export function sendOff<Form>(
  kind: UploadKind<Form>,
  { profileId, itemId }: UploadTarget,
  form: Form,
  former?: number,
): void {
  const isStillHere = rememberPerson();
  count += 1;
  const id = count;
  const { itemType } = kind;
  const findFormer = useUploadQueue.getState().jobs.find((other) => other.id === former)?.findArrived;
  const job: UploadJob = {
    id,
    itemType,
    profileId,
    itemId,
    form,
    phase: 'uploading',
    progress: 0,
    errorMessage: '',
    findArrived: findFormer,
    isTold: false,
  };
  useUploadQueue.setState(({ jobs }) => ({
    // A newer edit makes up for all that failed before it.
    jobs: [...jobs.filter((other) => other.id !== former && !(itemId && isFailed(other, kind, job))), job],
  }));

  const onProgress = (fraction: number) => raiseProgress(id, fraction * MEDIA_WEIGHT);
  const work: UploadWork<Form> = {
    profileId,
    itemId,
    form,
    onProgress,
    async send(request, findArrived) {
      if (!isStillHere()) throw canceledError();
      if (findArrived) changeJob(id, { findArrived });
      raiseProgress(id, MEDIA_WEIGHT);
      return request();
    },
  };

  lastJob = lastJob.then(async () => {
    await new Promise((resolve) => setTimeout(resolve, UPLOAD_STATUS_SHOW_DELAY_MS));
    if (!isStillHere()) return;
    try {
      // The first attempt may have come through since the form was opened: then this one changes it.
      await kind.upload({ ...work, itemId: itemId ?? (await findFormer?.()) ?? null });
      if (!isStillHere()) return;
      refreshPublished(itemType, profileId);
      changeJob(id, { phase: 'success', progress: 1 });
    } catch (error) {
      if (!isStillHere()) return;
      console.error(`Something of the kind "${itemType}" was not published`, messageOf(error));
      changeJob(id, {
        phase: 'error',
        errorMessage: error instanceof Error && !kind.hidesReasons ? error.message : '',
      });
    }
  });
}

/** A success is done with; a failed job stays for its form. */
export function markTold(id: number): void {
  useUploadQueue.setState(({ jobs }) => ({
    jobs: jobs
      .filter((job) => job.id !== id || job.phase !== 'success')
      .map((job) => (job.id === id ? { ...job, isTold: true } : job)),
  }));
}

export function discardJob(id: number): void {
  useUploadQueue.setState(({ jobs }) => ({ jobs: jobs.filter((job) => job.id !== id) }));
}

export interface KeptForm<Form> {
  form: Form;
  /** The failed job that keeps it. */
  former?: number;
}

/**
 * What the artist has sent off before and must not lose: the form of the oldest thing that failed, or the last edit of
 * an item, which the server may not know yet. Things that have arrived after all aren't offered again.
 */
export async function findKeptForm<Form>(
  kind: UploadKind<Form>,
  target: UploadTarget,
): Promise<KeptForm<Form> | null> {
  for (const job of findKeptJobs(kind, target)) {
    if (!(await job.findArrived?.())) {
      return { form: job.form as Form, former: job.phase === 'error' ? job.id : undefined };
    }
    discardJob(job.id);
    refreshPublished(job.itemType, job.profileId);
  }
  return null;
}

export function findKeptJobs(kind: UploadKind<never>, target: UploadTarget): UploadJob[] {
  const { jobs } = useUploadQueue.getState();
  if (target.itemId === null) return jobs.filter((job) => isFailed(job, kind, target));
  return jobs.filter((job) => job.phase !== 'success' && isFor(job, kind, target)).slice(-1);
}

const isFor = (job: UploadJob, { itemType }: { itemType: PostType }, { profileId, itemId }: UploadTarget) =>
  job.itemType === itemType && job.profileId === profileId && job.itemId === itemId;

const isFailed = (job: UploadJob, kind: { itemType: PostType }, target: UploadTarget) =>
  job.phase === 'error' && isFor(job, kind, target);

function changeJob(id: number, change: Partial<UploadJob>): void {
  useUploadQueue.setState(({ jobs }) => ({
    jobs: jobs.map((job) => (job.id === id ? { ...job, ...change } : job)),
  }));
}

function raiseProgress(id: number, progress: number): void {
  const job = useUploadQueue.getState().jobs.find((other) => other.id === id);
  if (job?.phase === 'uploading' && progress > job.progress)
    changeJob(id, { progress: Math.min(progress, 1) });
}
