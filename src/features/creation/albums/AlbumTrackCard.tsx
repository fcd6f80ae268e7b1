import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Input } from '#/design/components/Input';
import { Text } from '#/design/components/Text';
import { CloseCross } from '#/design/icons/CloseCross';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { AlbumTrackForm } from './albumTracks';
import { ExclusiveField } from './ExclusiveField';
import { ReorderButton } from './ReorderButton';

interface AlbumTrackCardProps {
  track: AlbumTrackForm;
  number: number;
  /** The album's; may be empty. */
  mainArtist: string;
  onChange: (changes: Partial<AlbumTrackForm>) => void;
  /** Each is there when there is a place to go to. */
  onMoveUp?: () => void;
  onMoveDown?: () => void;
  onRemove: () => void;
  onChooseSound: () => void;
  onReplaceSound: () => void;
}

export function AlbumTrackCard({
  track,
  number,
  mainArtist,
  onChange,
  onMoveUp,
  onMoveDown,
  onRemove,
  onChooseSound,
  onReplaceSound,
}: AlbumTrackCardProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const tSong = useTranslation('Feed.artistOwnerProfile.newSong');
  const { colors } = useTheme().theme;
  const heading = [track.title || tSong('trackTitlePlaceholder'), mainArtist].filter(Boolean).join('—');
  const field = { backgroundColor: colors.control };

  return (
    <View role="group" accessibilityLabel={heading} style={[styles.card, { backgroundColor: colors.raised }]}>
      <View style={styles.header}>
        <View style={[styles.number, field]}>
          <Text variant="p2SemiBold">{number}</Text>
        </View>
        <Text variant="pSemiBold" numberOfLines={1} style={styles.grow}>
          {heading}
        </Text>
        <IconButton Icon={DeleteIcon} label={tSong('removeAudio')} onPress={onRemove} />
        <ReorderButton onMoveUp={onMoveUp} onMoveDown={onMoveDown} />
      </View>
      <Input
        label={tSong('trackTitleLabel')}
        placeholder={tSong('trackTitlePlaceholder')}
        value={track.title}
        onChangeText={(title) => onChange({ title })}
        style={field}
      />
      <Input
        autoCapitalize="characters"
        label={tSong('isrcLabel')}
        placeholder={tSong('isrcPlaceholder')}
        value={track.isrc}
        onChangeText={(isrc) => onChange({ isrc })}
        style={field}
      />
      {track.soundName ? (
        <View style={[styles.sound, field]}>
          <Text variant="p2" numberOfLines={1} style={styles.shrink}>
            {track.soundName}
          </Text>
          <IconButton Icon={CloseCross} label={tSong('replaceFile')} size={12} onPress={onReplaceSound} />
        </View>
      ) : (
        <Pressable accessibilityRole="button" onPress={onChooseSound} style={[styles.sound, field]}>
          <Text variant="p2SemiBold">{t('addTrackFile')}</Text>
        </Pressable>
      )}
      <ExclusiveField
        type="track"
        value={track.isExclusive}
        onChange={(isExclusive) => onChange({ isExclusive })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: spacing.s3, padding: spacing.s4, borderRadius: radius.r6 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  number: {
    minWidth: 28,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  grow: { flex: 1 },
  shrink: { flexShrink: 1 },
  sound: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: spacing.s3,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
});
