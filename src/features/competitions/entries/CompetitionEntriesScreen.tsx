/*
 * Lists the entries of one competition and leads from each to its entry screen, its comments or
 * its author's profile. Route parameters give the competition, whether it has ended and, where
 * known, the artist. Entries and winner are fetched separately; the winner's entry is taken out of
 * the list and shown in a card above it. The sheets for comments, person and options sit outside
 * the list and are driven by state kept here, so that one of each serves all rows.
 */
import { FlashList } from '@shopify/flash-list';
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { getImageSource } from '#/core/images/imageSource';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useRepeatedPressGuard } from '#/design/repeatedPress';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { ProfileSheetUser } from '#/features/people/openPerson';
import { CommentsBottomSheet } from '#/features/reactions/comments/CommentsBottomSheet';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { CompetitionOptionsModal } from '../details/CompetitionOptionsModal';
import { mapApiCompetitionEntryToUI } from '../mappers';
import { useCompetitionDetail, useCompetitionEntries, useCompetitionWinner } from '../queries';
import { CompetitionWinnerCard } from './CompetitionWinnerCard';
import { EntryRow } from './EntryRow';

/** Everybody who takes part, most claps first. Once it is over, the winner stands above the others. */
export function CompetitionEntriesScreen() {
  const t = useTranslation('Feed.competitionEntries');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s5;
  const params = useLocalSearchParams();
  // A missing or empty parameter becomes null. The empty text then names the missing competition,
  // openEntry returns early and the options modal is left out.
  const competitionId = getRouteParam(params.competitionId) || null;
  const title = getRouteParam(params.competitionTitle) || t('title');
  // Just '1' and 'true' count as ended; a missing parameter reads as still open.
  const hasEnded = ['1', 'true'].includes(getRouteParam(params.ended) ?? '');

  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [commentedId, setCommentedId] = useState<string | null>(null);
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const acceptPress = useRepeatedPressGuard();

  const knownArtistId = getRouteParam(params.artistProfileId);
  // The detail serves only to tell whose competition this is, so null is passed instead of the id
  // when the route already names the artist's profile.
  const { data: detail } = useCompetitionDetail(knownArtistId ? null : competitionId);
  const entries = useCompetitionEntries(competitionId);
  const winner = useCompetitionWinner(competitionId, hasEnded);
  const all = entries.data ?? [];
  // Without a winner the compared id is undefined and no entry is removed. Of 5 entries with one
  // winner, 4 become rows, while the count in the header still says 5 because it is taken from
  // all.
  const rows = all.filter(({ id }) => id !== winner.data?.entryId).map(mapApiCompetitionEntryToUI);
  // The winner query selects no username, so it is looked up among all entries, including the one
  // filtered out of rows. The caller falls back on the name when this gives nothing.
  const usernameOf = (profileId: string) => all.find((entry) => entry.profileId === profileId)?.username;
  // Waiting for both keeps the winner from showing first as an ordinary row and then moving into
  // the card.
  const isLoading = entries.isLoading || winner.isLoading;
  // Servers also answer with an error where nobody has won.
  const hasFailed = entries.isLoadingError;

  // Returns a press handler that shows a notice instead of acting once the competition has ended.
  // Rows wrap clapping and comments in it, while opening an entry or a profile stays possible.
  const whileOpen = (act: () => void) => () => (hasEnded ? showFailure(t('endedToast')) : act());
  // The id is checked first, so acceptPress is asked only when there is somewhere to go; it keeps
  // a quick second tap from pushing the screen twice.
  const openEntry = (entryId: string, participantName: string) => {
    if (!competitionId || !acceptPress()) return;
    router.push({ pathname: ROUTES.COMPETITION_ENTRY, params: { competitionId, entryId, participantName } });
  };
  // Serves both the back button and the options modal after a deletion; the feed takes over when
  // there is no screen to go back to.
  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);
  // Runs from the error text, which is pressable only after a failed load. The winner is asked for
  // again only if the competition has ended.
  const retry = () => {
    void entries.refetch();
    if (hasEnded) void winner.refetch();
  };

  // The list doubles as the error view: on failure it gets no rows and no header, so that the
  // empty component shows. That component stays blank when the winner is the only entrant, since
  // all then has one entry though rows has none.
  return (
    <ScreenWithTabBar>
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader
          title={title}
          onBack={goBack}
          action={
            <IconButton Icon={ThreeDotsIcon} label={t('options')} onPress={() => setIsMenuOpen(true)} />
          }
        />
        {isLoading ? (
          <View style={styles.middle}>
            <Loader />
          </View>
        ) : (
          <FlashList
            data={hasFailed ? [] : rows}
            keyExtractor={({ id }) => id}
            contentContainerStyle={{ paddingBottom }}
            ListHeaderComponent={
              hasFailed ? null : (
                <>
                  {winner.data && (
                    <CompetitionWinnerCard
                      winner={winner.data}
                      knownAt={winner.dataUpdatedAt}
                      onPressEntry={openEntry}
                      onPressUser={({ profileId, name, imageUrl }) =>
                        setPerson({
                          id: profileId,
                          profileId,
                          username: usernameOf(profileId) || name || t('winner'),
                          displayName: name || t('winner'),
                          avatar: artistPicture(imageUrl),
                        })
                      }
                    />
                  )}
                  {all.length > 0 && (
                    <Text variant="p2" color={colors.textSecondary} style={styles.count}>
                      {t('entriesCount', { count: all.length })}
                    </Text>
                  )}
                </>
              )
            }
            ListEmptyComponent={
              all.length > 0 && !hasFailed ? null : (
                <Pressable
                  accessibilityRole={hasFailed ? 'button' : undefined}
                  disabled={!hasFailed}
                  onPress={retry}
                  style={styles.middle}
                >
                  <Text align="center" color={colors.textSecondary}>
                    {t(!competitionId ? 'missingCompetition' : hasFailed ? 'loadError' : 'empty')}
                  </Text>
                </Pressable>
              )
            }
            renderItem={({ item }) => (
              <EntryRow
                row={item}
                knownAt={entries.dataUpdatedAt}
                whileOpen={whileOpen}
                onPress={() => openEntry(item.id, item.user.name || item.user.username || '')}
                onPressUser={() =>
                  setPerson({
                    id: item.user.id,
                    profileId: item.user.profileId,
                    username: item.user.username || item.user.name,
                    displayName: item.user.name,
                    avatar: getImageSource(item.user.avatar) ?? artistPicture(null),
                  })
                }
                onPressComments={() => setCommentedId(item.id)}
              />
            )}
          />
        )}
      </View>
      <CommentsBottomSheet
        content={commentedId === null ? null : { contentId: commentedId, type: 'ENTRY' }}
        onClose={() => setCommentedId(null)}
      />
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
      {competitionId && (
        <CompetitionOptionsModal
          isMenuOpen={isMenuOpen}
          onCloseMenu={() => setIsMenuOpen(false)}
          competitionId={competitionId}
          artist={{
            name: getRouteParam(params.artistName) ?? '',
            profileId: knownArtistId || detail?.profileId,
            userId: getRouteParam(params.artistUserId) || detail?.userId,
          }}
          onDeleted={goBack}
        />
      )}
    </ScreenWithTabBar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { minHeight: 240, alignItems: 'center', justifyContent: 'center', padding: spacing.s6 },
  count: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s2 },
});
