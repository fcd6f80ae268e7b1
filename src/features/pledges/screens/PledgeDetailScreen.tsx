import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { DeletePledgeDialog } from '../components/DeletePledgeDialog';
import { PledgeDetail } from '../components/PledgeDetail';
import { PledgeScreen } from '../components/PledgeScreen';
import { editPledgeRoute } from '../pledgeForm/editPledgeRoute';
import { usePledgeDetail } from '../queries';

/** From the explore tab people say what they would pay; from anywhere else its fan can change the pledge. */
export function PledgeDetailScreen() {
  const t = useTranslation('PledgeDetail');
  const router = useRouter();
  const params = useLocalSearchParams();
  const ownProfileId = useSession().user?.profileId;
  const pledge = useReloadOnFocus(usePledgeDetail(getRouteParam(params.id)));
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);

  const isFromExplore = getRouteParam(params.sourceTab) === BOTTOM_TABS.EXPLORE;
  const isOwn = Boolean(ownProfileId) && pledge.data?.fanProfileId === ownProfileId;
  const own = isOwn && !isFromExplore ? pledge.data : null;

  return (
    <ScreenWithTabBar activeTab={isFromExplore ? BOTTOM_TABS.EXPLORE : BOTTOM_TABS.PROFILE}>
      <PledgeScreen
        title={t('title')}
        pledge={pledge}
        action={
          own && (
            <IconButton
              Icon={ThreeDotsIcon}
              label={t('actions')}
              size={18}
              look="round"
              onPress={() => setIsMenuOpen(true)}
            />
          )
        }
      >
        {(shown) => <PledgeDetail pledge={shown} isOwn={isOwn} canContribute={isFromExplore} />}
      </PledgeScreen>
      {own && (
        <>
          <PostMenuBottomSheet
            isOpen={isMenuOpen}
            onClose={() => setIsMenuOpen(false)}
            isOwnPost
            onEdit={() => router.push(editPledgeRoute(own))}
            onDelete={() => setIsDeleting(true)}
          />
          <DeletePledgeDialog
            pledgeId={isDeleting ? own.id : null}
            onClose={() => setIsDeleting(false)}
            onDeleted={() => navigateBackOrReplace(router, ROUTES.MY_PLEDGES)}
          />
        </>
      )}
    </ScreenWithTabBar>
  );
}
