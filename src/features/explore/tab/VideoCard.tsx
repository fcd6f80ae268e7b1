import { LinearGradient } from 'expo-linear-gradient';
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { useRelativeTime } from '#/core/dates/useRelativeTime';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';
import { openArtist } from '#/features/people/openPerson';
import { useOpenVideoScreen, VIDEO_PLAY_SOURCE } from '#/features/playback/videos/openVideoScreen';
import { useClip } from '#/features/playback/videos/useClip';
import { VideoSurface } from '#/platform/videoPlayer';
import type { RecommendedVideo } from '../records';

interface VideoCardProps {
  video: RecommendedVideo & { videoUrl: string };
  /** Only then does it move: each player costs data and battery. */
  isSeen: boolean;
}

export function VideoCard({ video, isSeen }: VideoCardProps) {
  const t = useTranslation('Feed');
  const router = useRouter();
  const openVideoScreen = useOpenVideoScreen();
  const { id, profileId, title, coverImageUrl, videoUrl, createdAt } = video;
  const age = useRelativeTime(createdAt);
  const author = video.artistName || DEFAULT_ARTIST_NAME;
  const avatar = artistPicture(video.artistAvatar);

  const open = () =>
    openVideoScreen({
      source: VIDEO_PLAY_SOURCE.EXPLORE,
      profileId,
      videoId: id,
      seed: { id, profileId, title, artist: author, coverUri: coverImageUrl, videoUrl },
    });

  return (
    <View style={styles.card}>
      <FillingPicture source={artistPicture(coverImageUrl)} />
      {isSeen && <Preview url={videoUrl} />}
      <View style={styles.tint} />
      <LinearGradient colors={[palette.blackAlpha65, palette.transparent]} style={styles.topShade} />
      <LinearGradient colors={[palette.transparent, palette.blackAlpha65]} style={styles.shade} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('videoPlayer.openPlayer')}: ${title}`}
        onPress={open}
        style={({ pressed }) => [styles.press, pressed && styles.pressed]}
      />
      <View style={styles.author}>
        <Picture source={avatar} style={styles.avatar} />
        <View style={styles.names}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`View ${author}'s profile`}
            hitSlop={spacing.s2}
            onPress={() => openArtist(router, { id: profileId, displayName: author, avatar })}
          >
            <Text variant="p2SemiBold" color={palette.white100} numberOfLines={1}>
              {author}
            </Text>
          </Pressable>
          <Text variant="link" color={palette.whiteAlpha82} numberOfLines={1}>
            {age}
          </Text>
        </View>
      </View>
      <View style={styles.title}>
        <Text variant="pSemiBold" color={palette.white100} numberOfLines={1}>
          {title}
        </Text>
      </View>
    </View>
  );
}

/** Over and over, without sound, over the cover that lies behind it. */
function Preview({ url }: { url: string }) {
  const player = useClip(url, { plays: true, isMuted: true, loops: true });
  return player && <VideoSurface player={player} contentFit="cover" />;
}

const WIDTH = 253;
const AVATAR_SIZE = 32;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: 462,
    borderRadius: radius.r5,
    overflow: 'hidden',
    backgroundColor: palette.black900,
  },
  tint: { position: 'absolute', inset: 0, backgroundColor: palette.blackAlpha10, pointerEvents: 'none' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 47, pointerEvents: 'none' },
  topShade: { position: 'absolute', left: 0, right: 0, top: 0, height: 84, pointerEvents: 'none' },
  press: { position: 'absolute', inset: 0 },
  pressed: { backgroundColor: palette.blackAlpha24 },
  author: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s3,
    pointerEvents: 'box-none',
  },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full, pointerEvents: 'none' },
  names: { flexShrink: 1, alignItems: 'flex-start', pointerEvents: 'box-none' },
  title: {
    position: 'absolute',
    left: spacing.s3,
    right: spacing.s3,
    bottom: spacing.s3,
    // Android heeds it on views only, not on texts.
    pointerEvents: 'none',
  },
});
