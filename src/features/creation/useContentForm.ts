import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { dismissNotice } from '#/core/notices/noticeStore';
import { onPersonLeaves } from '#/core/session/personLeaves';
import { evictContent } from '#/features/catalogue/publishedLists';
import {
  areUploadsRestored,
  discardJob,
  findKeptForm,
  findKeptJobs,
  type KeptForm,
  keepOpenForm,
} from './uploads/uploadJobs';
import type { UploadKind, UploadTarget } from './uploads/uploadKind';
import { sendOff } from './uploads/uploadQueue';

interface Beginning<Form> {
  empty: Form;
  /** Of the item that is edited; null when the profile has none like it. */
  load: (itemId: string) => Promise<Form | null>;
}

/**
 * The form of a sheet: what was sent off before and failed, else an empty one or the item's. Until it is there, nothing
 * can be changed, and no later answer of the server touches it.
 */
export function useContentForm<Form extends object, Sent>(
  kind: UploadKind<Form, Sent>,
  target: UploadTarget,
  { empty, load }: Beginning<Form>,
) {
  const { itemId } = target;
  const isEmptyAtOnce = itemId === null && areUploadsRestored() && findKeptJobs(kind, target).length === 0;
  const start = useQuery({
    queryKey: ['contentForm', useId()],
    async queryFn(): Promise<KeptForm<Form> | null> {
      const kept = await findKeptForm(kind, target);
      // The last run of the app may have been an older version.
      if (kept) return { ...kept, form: { ...empty, ...kept.form } };
      const form = itemId ? await load(itemId) : empty;
      // Whoever has deleted it did so on another phone: here it still stands in the lists.
      if (itemId && !form) evictContent({ id: itemId, postType: kind.itemType });
      return form && { form };
    },
    initialData: isEmptyAtOnce ? { form: empty } : undefined,
    staleTime: 'static',
    gcTime: 0,
  });
  const [changes, setChanges] = useState<Partial<Form>>({});
  const former = start.data?.former;
  const form = start.data ? { ...start.data.form, ...changes } : undefined;
  const hasUnsavedChanges = former !== undefined || said(form) !== said(start.data?.form);

  /** The job that holds this form: the failed one it comes from, or one made when the app was put away. */
  const holder = useRef<number>(undefined);
  const isOver = useRef(false);
  const keep = useEffectEvent(() => {
    if (!form || isOver.current) return;
    if (hasUnsavedChanges) holder.current = keepOpenForm(kind, target, form, holder.current ?? former);
    else if (holder.current !== undefined) {
      // What stood there before was taken back.
      discardJob(holder.current);
      holder.current = undefined;
    }
  });
  useEffect(() => {
    // Android ends apps that are put away, also for a camera or a picker that lies over them.
    const departures = AppState.addEventListener('change', (state) => state !== 'active' && keep());
    const forgetPerson = onPersonLeaves((_, mayReturn) => {
      if (mayReturn) keep();
    });
    return () => {
      departures.remove();
      forgetPerson();
    };
  }, []);

  return {
    /** Undefined until it is there: the sheet shows `start` instead. */
    form,
    start,
    /** Closing the sheet would lose something: a change, or what was kept of a failure. */
    hasUnsavedChanges,
    change(change: Partial<Form>) {
      // What was said to be missing may be there now.
      dismissNotice();
      setChanges((before) => ({ ...before, ...change }));
    },
    send(form: Form) {
      isOver.current = true;
      sendOff(kind, target, form, holder.current ?? former);
    },
    /** The artist has closed the sheet: what was kept of it isn't offered again. */
    discard() {
      isOver.current = true;
      const held = holder.current ?? former;
      if (held !== undefined) discardJob(held);
    },
  };
}

/** What stands in a form, whatever the blanks around its texts. */
const said = (form: object | undefined) =>
  JSON.stringify(form, (_, value: unknown) => (typeof value === 'string' ? value.trim() : value));

export type FormStart = Pick<
  ReturnType<typeof useContentForm>['start'],
  'data' | 'error' | 'isError' | 'isFetching' | 'refetch'
>;
