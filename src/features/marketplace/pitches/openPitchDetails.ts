import type { ImperativeRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { isApplicationPitch, type MarketplaceApplication, type MarketplacePitch } from './records';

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
  shown: MarketplacePitch | MarketplaceApplication,
  { isOwn = false, isBookmarked, hasEnded }: Known = {},
): void {
  const application = isApplicationPitch(shown) ? shown : undefined;
  const params = {
    pitchId: application?.pitchId ?? shown.id,
    hideApply: isOwn ? '1' : undefined,
    isBookmarked: isBookmarked === undefined ? undefined : String(isBookmarked),
    status: hasEnded ? 'closed' : application?.status,
    updatedDate: application?.updatedAt ?? undefined,
  };
  router.push({ pathname: ROUTES.PITCH_DETAILS, params });
}
