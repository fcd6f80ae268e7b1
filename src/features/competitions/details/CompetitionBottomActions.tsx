import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { TryAgain } from '#/design/components/TryAgain';
import { spacing } from '#/design/tokens';
import { useSubscribeToArtist } from '#/features/payments/subscriptions/useSubscribeToArtist';
import { toFormEntryMethods } from '../mappers';
import { ParticipateUploadModal } from '../participation/ParticipateUploadModal';
import type { useCompetitionDetail } from '../queries';

interface CompetitionBottomActionsProps {
  competitionId: string;
  artistName: string;
  query: ReturnType<typeof useCompetitionDetail>;
  /** Who looks at it has to subscribe first. */
  isLocked: boolean;
  isExpired: boolean;
  isParticipating: boolean;
  onParticipating: (isOpen: boolean) => void;
  onSeeAllEntries: () => void;
}

/** The ways on: to take part, to the entries, to the winner or, for who has to subscribe first, to the subscription. */
export function CompetitionBottomActions({
  competitionId,
  artistName,
  query,
  isLocked,
  isExpired,
  isParticipating,
  onParticipating,
  onSeeAllEntries,
}: CompetitionBottomActionsProps) {
  const t = useTranslation('');
  const subscribeToArtist = useSubscribeToArtist();
  const [opening, setOpening] = useState(0);
  const { data: detail, isFetching, error } = query;

  const ways = () => {
    if (detail === null || (error && !detail && !isFetching)) {
      return (
        <TryAgain
          text={t(error ? 'Feed.artistProfile.tabs.loadError' : 'Common.itemGone')}
          retry={query.refetch}
        />
      );
    }
    if (detail && isLocked) {
      return (
        <Button
          style={styles.action}
          title={t('Feed.premium.subscribeToUnlock')}
          onPress={() => subscribeToArtist(artistName || DEFAULT_ARTIST_NAME, { id: detail.profileId })}
        />
      );
    }
    if (isExpired) {
      return (
        <Button
          style={styles.action}
          title={t('Feed.artistProfile.competitionDetails.revealWinner')}
          onPress={onSeeAllEntries}
        />
      );
    }
    return (
      <>
        {/* Which kinds of entry are taken is only known then. */}
        <Button
          style={styles.action}
          title={t('Feed.artistProfile.competitionDetails.participate')}
          loading={!detail}
          onPress={() => {
            setOpening(opening + 1);
            onParticipating(true);
          }}
        />
        <Button
          style={styles.action}
          variant="tertiary"
          title={t('Feed.artistProfile.competitionDetails.seeAllEntries')}
          onPress={onSeeAllEntries}
        />
      </>
    );
  };

  return (
    <View style={styles.actions}>
      {ways()}
      {/* Whatever the competition has become meanwhile: who takes part does so until they close it. */}
      <ParticipateUploadModal
        key={opening}
        visible={isParticipating}
        competitionId={competitionId}
        allowedOptions={toFormEntryMethods(detail?.entryMethods)}
        onClose={() => onParticipating(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: spacing.s3 },
  action: { minHeight: 50 },
});
