import { useQuery } from '@tanstack/react-query';
import { ensureLocalVideoUri } from '#/features/media/files/localFiles';

/** A copy of the video on this device, to be cut or looked through. */
export function useLocalVideo(uri: string) {
  return useQuery({
    queryKey: ['localVideo', uri],
    queryFn: () => ensureLocalVideoUri(uri),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
    retry: false,
  });
}
