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
import { isTeaser } from './competitionView';

interface CompetitionActionsProps {
  competitionId: string;
  artistName: string;
  query: ReturnType<typeof useCompetitionDetail>;
  isExpired: boolean;
  onSeeAllEntries: () => void;
}

/** The ways on: to take part, to the entries, to the winner or, for who has to subscribe first, to the subscription. */
export function CompetitionActions({
  competitionId,
  artistName,
  query,
  isExpired,
  onSeeAllEntries,
}: CompetitionActionsProps) {
  const t = useTranslation('');
  const subscribeToArtist = useSubscribeToArtist();
  const [participation, setParticipation] = useState({ isOpen: false, opening: 0 });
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
    if (detail && isTeaser(detail)) {
      return (
        <Button
          size="lg"
          title={t('Feed.premium.subscribeToUnlock')}
          onPress={() => subscribeToArtist(artistName || DEFAULT_ARTIST_NAME, { id: detail.profileId })}
        />
      );
    }
    if (isExpired) {
      return (
        <Button
          size="lg"
          title={t('Feed.artistProfile.competitionDetails.revealWinner')}
          onPress={onSeeAllEntries}
        />
      );
    }
    return (
      <>
        {/* Which kinds of entry are taken is only known then. */}
        <Button
          size="lg"
          title={t('Feed.artistProfile.competitionDetails.participate')}
          loading={!detail}
          onPress={() => setParticipation(({ opening }) => ({ isOpen: true, opening: opening + 1 }))}
        />
        <Button
          size="lg"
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
        key={participation.opening}
        visible={participation.isOpen}
        competitionId={competitionId}
        allowedOptions={toFormEntryMethods(detail?.entryMethods)}
        onClose={() => setParticipation((current) => ({ ...current, isOpen: false }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ actions: { gap: spacing.s3 } });
