import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { POST_TYPE } from '#/core/constants/postTypes';
import { getImageSource } from '#/core/images/imageSource';
import { ROUTES } from '#/core/navigation/routes';
import { canAccessExclusiveContent } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { EllipsesIcon } from '#/design/icons/EllipsesIcon';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { mapAlbumDetailToUI } from '#/features/catalogue/albums/mappers';
import type { AlbumDetailTrack, AlbumWithSongs } from '#/features/catalogue/albums/records';
import type { PublishedContent } from '#/features/catalogue/publishedLists';
import { SubscribeToUnlockModal } from '#/features/payments/subscriptions/components/SubscribeToUnlockModal';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import { useSubscribeToArtist } from '#/features/payments/subscriptions/useSubscribeToArtist';
import { useProfile } from '#/features/profiles/queries';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';
import { CommentsBottomSheet } from '#/features/reactions/comments/CommentsBottomSheet';
import { DeletePostModal } from '#/features/reactions/postMenu/DeletePostModal';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import { useEditContent } from '#/features/tabs/useEditContent';
import { useSongRows } from '../useMiniPlayer';
import { AlbumDetailComments } from './AlbumDetailComments';
import { AlbumDetailHero } from './AlbumDetailHero';
import { AlbumDetailTracks } from './AlbumDetailTracks';
import { useAlbumPlayback } from './useAlbumPlayback';

interface AlbumDetailProps {
  album: AlbumWithSongs;
  /** What the screen was opened with, for what the album doesn't say. */
  title?: string;
  artist?: string;
  onBack: () => void;
}

export function AlbumDetail({ album, title, artist, onBack }: AlbumDetailProps) {
  const t = useTranslation('Feed.albumDetail');
  const router = useRouter();
  const editContent = useEditContent();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s6;
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [showsComments, setShowsComments] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [albumToDelete, setAlbumToDelete] = useState<PublishedContent | null>(null);

  const { id, profileId } = album;
  const view = mapAlbumDetailToUI(album, { title, artist });
  const { user } = useSession();
  const isOwnAlbum = profileId === user?.profileId;
  // The album may name others beside its owner, or in their place.
  const { data: owner } = useProfile(profileId, album.artistId);
  const ownerName = owner?.fullName || view.artist;
  const ownerPicture = getImageSource(owner?.profilePicture);
  const author = { name: ownerName, profileId, userId: album.artistId };
  const isOpen = !usePremiumLock({ author, isExclusive: true });

  const canHearAll = isOpen || canAccessExclusiveContent(user?.role);
  const isLocked = (track: AlbumDetailTrack) => track.isLocked && !canHearAll;
  const askToSubscribe = () => setIsAsking(true);
  const playback = useAlbumPlayback({
    album: view,
    profileId,
    isLocked,
    onLockedPress: askToSubscribe,
  });
  const songs = useSongRows();
  const pressTrack = (track: AlbumDetailTrack) => {
    if (isLocked(track)) askToSubscribe();
    else if (profileId) songs.pressSong(track.id, profileId, id);
    else playback.playAlone(track);
  };
  const subscribeToArtist = useSubscribeToArtist();

  const goToProfile = () => {
    const userId = album.artistId;
    setSelectedArtist({ id: profileId, userId, name: ownerName, avatar: ownerPicture });
    router.push({ pathname: ROUTES.ARTIST_PROFILE, params: { name: ownerName, profileId, userId } });
  };

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader
        title={t('title')}
        onBack={onBack}
        action={<MenuButton onPress={() => setIsMenuOpen(true)} />}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom }}>
        <AlbumDetailHero
          album={view}
          hasStar={view.isPremium && isOpen}
          isEmpty={playback.isEmpty}
          onPlay={playback.play}
          onShuffle={playback.shuffle}
        />
        <AlbumDetailTracks tracks={playback.tracks} isLocked={isLocked} onPress={pressTrack} />
        {(!view.isPremium || canHearAll) && (
          <AlbumDetailComments albumId={id} onShowAll={() => setShowsComments(true)} />
        )}
      </ScrollView>

      <CommentsBottomSheet
        content={showsComments ? { contentId: id, type: 'ALBUM' } : null}
        onClose={() => setShowsComments(false)}
      />
      <PostMenuBottomSheet
        isOpen={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        isOwnPost={isOwnAlbum}
        onEdit={() => editContent(POST_TYPE.ALBUM, id)}
        onDelete={() => setAlbumToDelete({ id, postType: POST_TYPE.ALBUM })}
        onGoToProfile={goToProfile}
        onShare={() => void shareFeedItem({ id, postType: POST_TYPE.ALBUM, authorName: view.artist })}
      />
      <DeletePostModal post={albumToDelete} onClose={() => setAlbumToDelete(null)} onDeleted={onBack} />
      <SubscribeToUnlockModal
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        onSubscribe={() => {
          setIsAsking(false);
          subscribeToArtist(ownerName, { id: profileId, avatar: ownerPicture });
        }}
      />
    </View>
  );
}

function MenuButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('Feed.artistProfile.header');
  const { colors } = useTheme().theme;
  return (
    <IconButton label={t('moreOptions')} look="round" onPress={onPress}>
      <EllipsesIcon width={16} height={5} color={colors.textPrimary} />
    </IconButton>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
