import { useQuery } from '@tanstack/react-query';
import { useId, useState } from 'react';
import {
  findKeptForm,
  findKeptJobs,
  type KeptForm,
  type UploadKind,
  type UploadTarget,
} from './uploads/uploadQueue';

/**
 * The form of a sheet: what was sent off before and failed, else what `begin` gives, an empty one or the item's. Until
 * it is there, nothing can be changed, and no later answer of the server touches it.
 */
export function useContentForm<Form extends object>(
  kind: UploadKind<Form>,
  target: UploadTarget,
  begin: { empty: Form; load: (itemId: string) => Promise<Form> },
) {
  const { itemId } = target;
  const isEmptyAtOnce = itemId === null && findKeptJobs(kind, target).length === 0;
  const {
    data: start,
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['contentForm', useId()],
    queryFn: async (): Promise<KeptForm<Form>> =>
      (await findKeptForm(kind, target)) ?? { form: itemId ? await begin.load(itemId) : begin.empty },
    initialData: isEmptyAtOnce ? { form: begin.empty } : undefined,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });
  const [changes, setChanges] = useState<Partial<Form>>({});

  return {
    /** Undefined until it is there. */
    form: start && { ...start.form, ...changes },
    /** The failed job whose form this is: it is done with when this one is sent off or discarded. */
    former: start?.former,
    change: (change: Partial<Form>) => setChanges((before) => ({ ...before, ...change })),
    isLoading: isFetching,
    retry: () => void refetch(),
  };
}
