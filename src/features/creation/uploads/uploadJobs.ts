// What an artist has sent off, with its forms. None is dropped: a failed one keeps its form, also when the app ends
// meanwhile, or the session does: then it waits for the same person.
import { extractVideoId, type PostType } from '#/core/constants/postTypes';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { useSessionStore } from '#/core/session/sessionStore';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { createPersistedStore } from '#/core/storage/persistedStore';
import { onContentDeleted } from '#/features/catalogue/deleteContent';
import { refreshPublished } from '#/features/catalogue/newContent';
import { lookForFiles } from '#/features/media/files/formFiles';
import type { UploadKind, UploadTarget } from './uploadKind';

export interface UploadJob extends UploadTarget {
  id: number;
  itemType: PostType;
  form: unknown;
  phase: 'uploading' | 'success' | 'error';
  errorMessage: string;
  /** Of something new whose request has left. */
  sent?: unknown;
  /** The artist knows how it has ended. */
  isTold: boolean;
}

interface Uploads {
  /** Whose they are. */
  userId: string | null;
  jobs: readonly UploadJob[];
}

const NO_UPLOADS: Uploads = { userId: null, jobs: [] };

const store = createPersistedStore({
  key: SECURE_STORE_KEYS.UPLOADS,
  name: 'Uploads',
  initial: NO_UPLOADS,
  restore({ userId, jobs }): Uploads | null {
    if (!Array.isArray(jobs)) return null;
    const uploads = { userId: typeof userId === 'string' ? userId : null, jobs: jobs.map(breakOff) };
    return isSomebodyElses(uploads) ? NO_UPLOADS : uploads;
  },
  actions: () => ({}),
});

const currentUserId = () => useSessionStore.getState().session?.user.id ?? null;

const isSomebodyElses = ({ userId }: Uploads) => userId !== null && userId !== (currentUserId() ?? userId);

export const useUploads = store.useStore;

const getJobs = () => useUploads.getState().jobs;

/** What the last run of the app didn't get done. Needs to know who is signed in. */
export const restoreUploads = initializeOnce(store.hydrate, 'Uploads could not be restored');

export const areUploadsRestored = () => useUploads.getState().hasHydrated;

/** The app or the session has ended in the middle. What hadn't left for the server yet didn't get there. */
const breakOff = (job: UploadJob): UploadJob =>
  job.phase === 'uploading' && job.sent === undefined ? { ...job, phase: 'error' } : job;

onPersonLeaves((userId, mayReturn) => {
  // What hasn't been restored stays in storage as it is.
  if (!mayReturn || !areUploadsRestored()) return;
  useUploads.setState(({ jobs }) => ({ userId, jobs: jobs.map(breakOff) }));
});

useSessionStore.subscribe(() => {
  if (isSomebodyElses(useUploads.getState())) useUploads.setState(NO_UPLOADS);
});

// Nobody needs to hear that an edit of it has failed.
onContentDeleted(({ id }) => {
  const isOfIt = ({ itemId }: UploadJob) => itemId !== null && extractVideoId(itemId) === extractVideoId(id);
  for (const job of getJobs().filter(isOfIt)) discardJob(job.id);
});

const changeJobs = (change: (jobs: readonly UploadJob[]) => readonly UploadJob[]) =>
  useUploads.setState(({ userId, jobs }) => ({ userId: currentUserId() ?? userId, jobs: change(jobs) }));

export const changeJob = (id: number, change: Partial<UploadJob>): void =>
  changeJobs((jobs) => jobs.map((job) => (job.id === id ? { ...job, ...change } : job)));

export function discardJob(id: number): void {
  changeJobs((jobs) => jobs.filter((job) => job.id !== id));
}

/** A success is done with; a failed job stays for its form. */
export function markTold(id: number): void {
  changeJobs((jobs) =>
    jobs
      .filter((job) => job.id !== id || job.phase !== 'success')
      .map((job) => (job.id === id ? { ...job, isTold: true } : job)),
  );
}

let lastId = Date.now();

/** None comes twice, in whatever run of the app. */
function newId(): number {
  lastId += 1;
  return lastId;
}

/** `former` is the failed job whose form this one has taken over. */
export function startJob(
  { itemType }: { itemType: PostType },
  { profileId, itemId }: UploadTarget,
  form: unknown,
  former?: number,
): UploadJob {
  const job: UploadJob = {
    ...{ id: newId(), itemType, profileId, itemId, form },
    sent: getJobs().find(({ id }) => id === former)?.sent,
    phase: 'uploading',
    errorMessage: '',
    isTold: false,
  };
  changeJobs((jobs) => [...jobs.filter((other) => other.id !== former && !isMadeUpFor(other, job)), job]);
  return job;
}

export function failJob(job: UploadJob, errorMessage: string): void {
  const failed: UploadJob = { ...job, phase: 'error', errorMessage };
  if (getJobs().some((other) => isMadeUpFor(failed, other))) discardJob(job.id);
  else changeJob(job.id, { phase: 'error', errorMessage });
}

/** A newer edit of the same thing, which began where this one ended, makes up for one that has failed. */
const isMadeUpFor = (job: UploadJob, newer: UploadJob) =>
  job.itemId !== null && newer.phase === 'uploading' && newer.id > job.id && isFailed(job, newer, newer);

/** Keeps what was never sent off as if it had failed. Answers with the job that holds the form from now on. */
export function keepOpenForm<Form>(
  { itemType }: { itemType: PostType },
  target: UploadTarget,
  form: Form,
  holder?: number,
): number {
  if (holder !== undefined) {
    changeJob(holder, { form });
    return holder;
  }
  const job = { ...target, id: newId(), itemType, form, errorMessage: '', isTold: true };
  changeJobs((jobs) => [...jobs, { ...job, phase: 'error' }]);
  return job.id;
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
export async function findKeptForm<Form, Sent>(
  kind: UploadKind<Form, Sent>,
  target: UploadTarget,
): Promise<KeptForm<Form> | null> {
  await restoreUploads();
  for (const job of findKeptJobs(kind, target)) {
    const form = job.form as Form;
    // Whether it has arrived is looked up again before it is sent: without a connection, the form is there all the same.
    const find = async () => job.sent && kind.findArrived(job.sent as Sent, form, job.profileId);
    if (!(await find().catch(() => undefined))) {
      return {
        form: kind.withoutLostFiles(form, await lookForFiles(form)),
        former: job.phase === 'error' ? job.id : undefined,
      };
    }
    discardJob(job.id);
    refreshPublished(job.itemType, job.profileId);
  }
  return null;
}

export function findKeptJobs(kind: { itemType: PostType }, target: UploadTarget): UploadJob[] {
  const jobs = getJobs();
  if (target.itemId === null) return jobs.filter((job) => isFailed(job, kind, target));
  return jobs.filter((job) => job.phase !== 'success' && isFor(job, kind, target)).slice(-1);
}

const isFor = (job: UploadJob, { itemType }: { itemType: PostType }, { profileId, itemId }: UploadTarget) =>
  job.itemType === itemType && job.profileId === profileId && job.itemId === itemId;

const isFailed = (job: UploadJob, kind: { itemType: PostType }, target: UploadTarget) =>
  job.phase === 'error' && isFor(job, kind, target);
