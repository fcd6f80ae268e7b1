import { skipToken, useQuery } from '@tanstack/react-query';
import { ensureLocalVideoUri } from '#/features/media/files/localFiles';

/** A copy of the video on this device, to be cut or looked through, as soon as there is a video. */
export function useLocalVideo(uri: string | undefined) {
  return useQuery({
    queryKey: ['localVideo', uri],
    queryFn: uri ? () => ensureLocalVideoUri(uri) : skipToken,
    staleTime: 'static',
    gcTime: 0,
    retry: false,
  });
}
