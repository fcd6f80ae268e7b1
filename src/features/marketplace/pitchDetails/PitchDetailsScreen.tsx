/*
 * Builds the page of a pitch from the state that usePitchPage returns: content and action bar when
 * it is ready, otherwise a loader, a failure with a retry, or a line of text. The steps that need
 * a confirmation live in one object, which the menu and the bar trigger and the dialogs at the end
 * display. What the viewer sees follows from page.isOwn and page.bar, which are decided outside
 * the component.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { Loader } from '#/design/components/Loader';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useAccountKind } from '#/features/profiles/useAccountKind';
import { useLibraryPitches } from '#/features/reactions/saves/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { useMessageArtist } from '../applications/useMessageArtist';
import { LoadFailure } from '../components/ListStatus';
import { MoreButton } from '../components/MoreButton';
import { useSavedPitches } from '../pitches/useSavedPitches';
import { InvitedArtistsSection } from './InvitedArtistsSection';
import { PitchActionBar } from './PitchActionBar';
import { ApplicationsCard, BookmarkButton, PitchDetailsContent } from './PitchDetailsContent';
import { PitchDetailsMenuSheet } from './PitchDetailsMenuSheet';
import { PitchStepDialogs } from './PitchStepDialogs';
import { usePitchPage } from './usePitchPage';
import { usePitchSteps } from './usePitchSteps';

/** The one page of a pitch: for its brand, for those who have applied, and for everybody else. */
export function PitchDetailsScreen() {
  const t = useTranslation('Marketplace.details');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const bottomInset = useRoomAtFoot('tabBar');
  // The pitchId can be undefined, so the handlers that start a step with it check it first.
  const { page, pitchId, profileId, detail, invitedArtists, reload, hasNoApplications, markClosed } =
    usePitchPage();
  // Only they have a list of what they saved.
  const isArtist = useAccountKind() === 'artist';
  // Shared by the bar, the menu and the dialogs: asking in one of the first two is what makes a
  // dialog show its question. A second call of the hook would give the dialogs a state of their
  // own.
  const steps = usePitchSteps(profileId, pitchId, detail);
  const messageArtist = useMessageArtist();
  // Two submissions, so that each shows as busy in its own place: this one on the applications
  // card and the bar, openingForm on the button in the header.
  const looking = useSubmissionWithNotice();
  const openingForm = useSubmissionWithNotice();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  // Reported by the bar through onHeightChange and added to the padding of the scroll view, so
  // that the end of the content isn't covered. It isn't reset when the bar goes, which is why the
  // padding counts it only while page.bar is set.
  const [barHeight, setBarHeight] = useState(0);

  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);
  const params = { pitchId };
  // TypeScript narrows page through this constant: page.pitch and page.bar exist only in the ready
  // state.
  const isReady = page.state === 'ready';

  const openApplications = () => router.push({ pathname: ROUTES.PITCH_APPLICATIONS, params });
  const seeApplications = () => {
    // With a count of 3 the list opens at once. With 0 or null the count may be out of date or
    // unknown, so hasNoApplications is asked first.
    if (!isReady || page.pitch.applicationCount) return openApplications();
    // The first may have come while one looked at the page.
    void looking.submit(async () => {
      const hasNone = await hasNoApplications();
      // The viewer may have moved on during the request; neither a notice nor a new screen should
      // follow then.
      if (!looking.isWanted()) return;
      if (hasNone) showFailure(t('noApplications'));
      else openApplications();
    });
  };
  const complete = () => {
    // The bar offers completion once somebody is confirmed and no invitation is still open.
    // Expired invitations and completed artists can still be in the list, so they are filtered
    // out: of one invited, one completed and one confirmed artist, only the last one's id is sent.
    const confirmed = invitedArtists.filter(({ status }) => status === 'confirmed');
    if (pitchId) steps.complete.ask({ pitchId, applicationIds: confirmed.map(({ id }) => id) });
  };

  // The key gives another pitch a new scroll view, which begins at the top. The menu gets the
  // detail only for an own pitch, as null there selects the visitor's rows. The dialogs stand
  // outside the ready check: were they inside, the message after a deletion would vanish as soon
  // as the page stopped being ready, and goBack, which runs when that message is closed, would not
  // be reached.
  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.MARKETPLACE}>
      <View style={[styles.screen, { backgroundColor: colors.page }]}>
        <ScreenHeader
          title={t('title')}
          onBack={goBack}
          action={
            isReady && <MoreButton isBusy={openingForm.isSubmitting} onPress={() => setIsMenuOpen(true)} />
          }
        />
        {isReady ? (
          <ScrollView
            key={page.pitch.id}
            showsVerticalScrollIndicator={false}
            refreshControl={<AppRefreshControl progressViewOffset={0} onRefresh={reload} />}
            contentContainerStyle={{ paddingBottom: bottomInset + spacing.s6 + (page.bar ? barHeight : 0) }}
          >
            <PitchDetailsContent
              pitch={page.pitch}
              standing={page.standing}
              action={isArtist && !page.isOwn && <SavedState pitchId={page.pitch.id} />}
            >
              {page.isIncomplete && <LoadFailure retry={() => void reload()} />}
              {page.isOwn && (
                <>
                  <InvitedArtistsSection artists={invitedArtists} onStartChat={messageArtist} />
                  <ApplicationsCard
                    pitch={page.pitch}
                    isBusy={looking.isSubmitting}
                    onPress={seeApplications}
                  />
                </>
              )}
            </PitchDetailsContent>
          </ScrollView>
        ) : (
          <View style={[styles.middle, { paddingBottom: bottomInset }]}>
            {page.state === 'loading' && <Loader />}
            {page.state === 'failed' && <LoadFailure retry={() => void reload()} />}
            {page.state === 'gone' && <Text align="center">{t('unavailable')}</Text>}
          </View>
        )}
        {isReady && page.bar && (
          <PitchActionBar
            bar={page.bar}
            steps={steps}
            bottomInset={bottomInset}
            onHeightChange={setBarHeight}
            onApply={() => router.push({ pathname: ROUTES.SUBMIT_PITCH, params })}
            isLooking={looking.isSubmitting}
            onSeeApplications={seeApplications}
            onCloseApplications={() => pitchId && steps.closeApplications(pitchId, () => markClosed(pitchId))}
            onComplete={complete}
            onMessage={messageArtist}
            onRetry={() => void reload()}
          />
        )}
      </View>
      {isReady && (
        <PitchDetailsMenuSheet
          isOpen={isMenuOpen}
          onClose={() => setIsMenuOpen(false)}
          pitch={page.pitch}
          ownDetail={page.isOwn ? detail : null}
          onDelete={() => steps.remove.ask(page.pitch.id)}
          loading={openingForm}
        />
      )}
      <PitchStepDialogs steps={steps} onDeleted={goBack} />
    </ScreenWithTabBar>
  );
}

/** The library knows it; until it is there, the list from which the pitch was opened does. */
function SavedState({ pitchId }: { pitchId: string }) {
  // Route parameters are text, so only the word 'true' counts; a missing one means not saved.
  const wasSaved = getRouteParam(useLocalSearchParams().isBookmarked) === 'true';
  const library = useLibraryPitches();
  // Once the library is loaded it decides alone: a pitch it lacks gives false, which ?? keeps,
  // even if the route said 'true'. The route's value is used only while library.data is undefined.
  const { isSaved, toggleSavedPitch } = useSavedPitches(
    (id) => library.data?.some((pitch) => pitch.id === id) ?? wasSaved,
    library.dataUpdatedAt,
  );
  return <BookmarkButton isBookmarked={isSaved(pitchId)} onToggle={() => void toggleSavedPitch(pitchId)} />;
}

/**
 * The bottom padding of middle is added where it is used, since it depends on the room the tab bar
 * takes.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: spacing.s6 },
});
