/*
 * Opens the cover editor for the video named in the route parameters and carries the result back
 * to the screen beneath. A selection travels as strings, so the time becomes text for a video
 * frame and undefined for a library picture.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { EditCoverSheet } from './EditCoverSheet';
import type { CoverSelection } from './useCoverChoice';

/** The cover editor as a page. The screen that opened it gets the cover as parameters. */
export function EditCoverScreen() {
  const router = useRouter();
  const videoUri = getRouteParam(useLocalSearchParams().videoUri);

  useEffect(() => {
    if (!videoUri) navigateBackOrReplace(router);
  }, [videoUri, router]);

  const handleSelectCover = (selection: CoverSelection) => {
    // Going back comes first because setParams writes to the current route: called earlier, it
    // would change this page's parameters.
    navigateBackOrReplace(router);
    router.setParams({
      coverType: selection.type,
      coverFileUri: selection.fileUri,
      coverTimeSeconds: selection.type === 'frame' ? String(selection.timeSeconds) : undefined,
    });
  };

  return videoUri ? (
    <EditCoverSheet
      videoUri={videoUri}
      onClose={() => navigateBackOrReplace(router)}
      onSelectCover={handleSelectCover}
    />
  ) : null;
}
