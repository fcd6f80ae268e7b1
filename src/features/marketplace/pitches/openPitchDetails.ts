import type { ImperativeRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import type { MarketplacePitch } from './records';

interface Known {
  /** It is the viewer's own: nobody applies to that. */
  isOwn?: boolean;
  isBookmarked?: boolean;
  /** It takes no more applications, whatever its deadline says. */
  hasEnded?: boolean;
}

/** The page of a pitch begins with what is known of it, or of the viewer's application, already. */
export function openPitchDetails(
  router: Pick<ImperativeRouter, 'push'>,
  pitch: MarketplacePitch,
  { isOwn = false, isBookmarked, hasEnded }: Known = {},
): void {
  const { id, pitchId = id, status, updatedDate } = pitch;
  const params = {
    pitchId,
    hideApply: isOwn ? '1' : undefined,
    isBookmarked: isBookmarked === undefined ? undefined : String(isBookmarked),
    status: hasEnded ? 'closed' : status,
    updatedDate: updatedDate || undefined,
  };
  router.push({ pathname: ROUTES.PITCH_DETAILS, params });
}
