import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { palette, radius } from '#/design/tokens';
import { ShortVideo } from '#/features/playback/videos/ShortVideo';
import type { useCompetitionEntryDetail } from '../queries';
import { CompetitionEntryAudioPlayer } from './CompetitionEntryAudioPlayer';

interface EntryMediaProps {
  query: ReturnType<typeof useCompetitionEntryDetail>;
  /** It falls silent while it is folded away. */
  isShown: boolean;
}

/** The clip, picture or sound that was entered. */
export function EntryMedia({ query, isShown }: EntryMediaProps) {
  const t = useTranslation('Feed.competitionEntries');
  const { data: entry } = query;

  const media = () => {
    if (query.isFetching && !entry) return <Loader />;
    if (!entry) {
      return (
        <Pressable accessibilityRole="button" onPress={() => void query.refetch()}>
          <Text color={palette.white100}>{t('entryLoadError')}</Text>
        </Pressable>
      );
    }
    if (entry.videoUrl) return <ShortVideo uri={entry.videoUrl} isShown={isShown} />;
    if (entry.imageUrl) return <Picture source={{ uri: entry.imageUrl }} style={StyleSheet.absoluteFill} />;
    if (entry.audioUrl) return <CompetitionEntryAudioPlayer url={entry.audioUrl} isShown={isShown} />;
    return <Picture source={artistPicture(entry.profileUrl)} style={styles.avatar} />;
  };
  return <View style={styles.area}>{media()}</View>;
}

const styles = StyleSheet.create({
  area: {
    width: '100%',
    aspectRatio: 1.6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.black900,
    overflow: 'hidden',
  },
  avatar: { width: 96, height: 96, borderRadius: radius.full },
});
