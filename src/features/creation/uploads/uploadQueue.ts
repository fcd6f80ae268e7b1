// What an artist has sent off. One job runs, the others wait, and none is dropped: a failed one keeps its form, also
// when the app ends meanwhile, or the session does: then it waits for the same person.
import { create } from 'zustand';
import { canceledError } from '#/core/api/appError';
import { explain } from '#/core/api/explain';
import { withoutFieldNames } from '#/core/api/fieldNames';
import { messageOf } from '#/core/api/messageOf';
import { createOnceSender, isAnswerLost } from '#/core/api/onceSender';
import { extractVideoId, type PostType } from '#/core/constants/postTypes';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { onPersonLeaves, rememberPerson } from '#/core/session/personLeaves';
import { useSessionStore } from '#/core/session/sessionStore';
import { initializeOnce } from '#/core/startup/initializeOnce';
import { createPersistedStore } from '#/core/storage/persistedStore';
import { onContentDeleted } from '#/features/catalogue/deleteContent';
import { refreshPublished } from '#/features/catalogue/newContent';
import { type IfThere, lookForFiles, withOwnCopies } from '#/features/media/files/formFiles';
import type { OnUploadProgress } from '#/features/media/uploads/records';
import { isUploadError } from '#/features/media/uploads/uploadErrors';
import { wait } from '#/platform/phoneClock';
import { whileUploading } from '#/platform/whileUploading';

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

export interface UploadWork<Form, Sent = never> extends UploadTarget {
  form: Form;
  /** How much of all the files is up, from 0 to 1. It may fall: the bar doesn't. */
  onProgress: OnUploadProgress;
  /**
   * Sends the request that publishes, unless the person has left. Its answer can get lost although it was carried out:
   * `sent` is by what `findArrived` then knows something new. When an earlier attempt has arrived after all, the request
   * is given its id, and changes that.
   */
  send: <Answer>(
    request: (arrivedId?: string) => Promise<Answer>,
    sent?: Sent,
  ) => Promise<Answer | undefined>;
}

/** How one kind of content is published and edited. `Sent` is stored as JSON. */
export interface UploadKind<Form, Sent = unknown> {
  itemType: PostType;
  /** Ends when all its uploads have settled. An error's message is shown as it is; an empty one names the kind. */
  upload: (work: UploadWork<Form, Sent>) => Promise<void>;
  /**
   * The id under which this form is out already, although no answer has said so. It goes by what is unique, the files'
   * keys or ids. Nothing when what is out can't be changed into this form.
   */
  findArrived: (sent: Sent, form: Form, profileId: string) => Promise<string | undefined>;
  /** What stays of a form when some of its files are gone. */
  withoutLostFiles: (form: Form, ifThere: IfThere) => Form;
  /** Whatever goes wrong, the artist reads only that this kind of thing couldn't be uploaded. */
  hidesReasons?: boolean;
}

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

export const useUploadQueue = store.useStore;

/** Of the job that runs. */
export const useUploadProgress = create<{ progress: number }>()(() => ({ progress: 0 }));

/** What the last run of the app didn't get done. Needs to know who is signed in. */
const restoreUploads = initializeOnce(store.hydrate, 'Uploads could not be restored');

export const areUploadsRestored = () => useUploadQueue.getState().hasHydrated;

/** The app or the session has ended in the middle. What hadn't left for the server yet didn't get there. */
const breakOff = (job: UploadJob): UploadJob =>
  job.phase === 'uploading' && job.sent === undefined ? { ...job, phase: 'error' } : job;

type Finders = Record<PostType, Pick<UploadKind<never, never>, 'findArrived'>>;

let resumption: Promise<void> | undefined;

/** For whoever shows uploads: finds out, once a session, what became of those that had left when the last one ended. */
export function resumeUploads(kinds: Finders): Promise<void> {
  resumption ??= resume(kinds);
  return resumption;
}

async function resume(kinds: Finders): Promise<void> {
  await restoreUploads();
  const isStillHere = rememberPerson();
  const jobs = useUploadQueue.getState().jobs.filter(({ phase, sent }) => phase === 'uploading' && sent);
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

// Nobody needs to hear that an edit of it has failed.
onContentDeleted(({ id }) => {
  const isOfIt = ({ itemId }: UploadJob) => itemId !== null && extractVideoId(itemId) === extractVideoId(id);
  for (const job of useUploadQueue.getState().jobs.filter(isOfIt)) discardJob(job.id);
});

let lastJob = Promise.resolve();
/** No id comes twice, in whatever run. */
let lastId = Date.now();

onPersonLeaves((userId, mayReturn) => {
  lastJob = Promise.resolve();
  resumption = undefined;
  // What hasn't been restored stays in storage as it is.
  if (!mayReturn || !areUploadsRestored()) return;
  useUploadQueue.setState(({ jobs }) => ({ userId, jobs: jobs.map(breakOff) }));
});

useSessionStore.subscribe(() => {
  if (isSomebodyElses(useUploadQueue.getState())) useUploadQueue.setState(NO_UPLOADS);
});

/** `former` is the failed job whose form this one has taken over. */
export function sendOff<Form, Sent>(
  kind: UploadKind<Form, Sent>,
  { profileId, itemId }: UploadTarget,
  form: Form,
  former?: number,
): void {
  const isStillHere = rememberPerson();
  const sheetIsGone = wait(UPLOAD_STATUS_SHOW_DELAY_MS);
  lastId += 1;
  const id = lastId;
  const { itemType } = kind;
  const sent = useUploadQueue.getState().jobs.find((other) => other.id === former)?.sent;
  const job: UploadJob = {
    ...{ id, itemType, profileId, itemId, form, sent },
    phase: 'uploading',
    errorMessage: '',
    isTold: false,
  };
  changeJobs((jobs) => [...jobs.filter((other) => other.id !== former && !isMadeUpFor(other, job)), job]);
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
      // Without an answer there is no reason either: what failed says more than that something did.
      const isForNobody = kind.hidesReasons || isUploadError(error) || isAnswerLost(error);
      const errorMessage = isForNobody ? '' : withoutFieldNames(explain(error, ''));
      const failed: UploadJob = { ...job, phase: 'error', errorMessage };
      if (useUploadQueue.getState().jobs.some((other) => isMadeUpFor(failed, other))) discardJob(id);
      else changeJob(id, { phase: 'error', errorMessage });
    }
  };
  const before = lastJob;
  // From now on: once the artist has left the app, it gets no time of its own any more.
  lastJob = whileUploading(() => before.then(publish));
}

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
  lastId += 1;
  const job = { ...target, id: lastId, itemType, form, errorMessage: '', isTold: true };
  changeJobs((jobs) => [...jobs, { ...job, phase: 'error' }]);
  return job.id;
}

/** A newer edit of the same thing, which began where this one ended, makes up for one that has failed. */
const isMadeUpFor = (job: UploadJob, newer: UploadJob) =>
  job.itemId !== null && newer.phase === 'uploading' && newer.id > job.id && isFailed(job, newer, newer);

/** A success is done with; a failed job stays for its form. */
export function markTold(id: number): void {
  changeJobs((jobs) =>
    jobs
      .filter((job) => job.id !== id || job.phase !== 'success')
      .map((job) => (job.id === id ? { ...job, isTold: true } : job)),
  );
}

export function discardJob(id: number): void {
  changeJobs((jobs) => jobs.filter((job) => job.id !== id));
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
  const { jobs } = useUploadQueue.getState();
  if (target.itemId === null) return jobs.filter((job) => isFailed(job, kind, target));
  return jobs.filter((job) => job.phase !== 'success' && isFor(job, kind, target)).slice(-1);
}

const isFor = (job: UploadJob, { itemType }: { itemType: PostType }, { profileId, itemId }: UploadTarget) =>
  job.itemType === itemType && job.profileId === profileId && job.itemId === itemId;

const isFailed = (job: UploadJob, kind: { itemType: PostType }, target: UploadTarget) =>
  job.phase === 'error' && isFor(job, kind, target);

const changeJobs = (change: (jobs: readonly UploadJob[]) => readonly UploadJob[]) =>
  useUploadQueue.setState(({ userId, jobs }) => ({ userId: currentUserId() ?? userId, jobs: change(jobs) }));

const changeJob = (id: number, change: Partial<UploadJob>) =>
  changeJobs((jobs) => jobs.map((job) => (job.id === id ? { ...job, ...change } : job)));

const raiseProgress = (progress: number) =>
  useUploadProgress.setState((before) => ({ progress: Math.min(Math.max(before.progress, progress), 1) }));
