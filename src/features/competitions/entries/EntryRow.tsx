/*
 * Draws one entry as a row with rank, avatar, name, clap and comment counts and a media thumbnail.
 * Presses are sorted by where they land: avatar, counts and name have their own handlers, and the
 * rest of the row opens the entry. The counts come from useEntryReactions, which is given the
 * numbers of the list, and both count buttons go through whileOpen, so the parent decides what
 * happens once the competition is over.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ClapIcon } from '#/design/icons/ClapIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { PlayIcon } from '#/design/icons/PlayIcon';
import { SongIcon } from '#/design/icons/SongIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useEntryReactions } from '../queries';
import type { CompetitionEntryRow } from '../records';
import { ReactionCount } from './ReactionCount';

interface EntryRowProps {
  row: CompetitionEntryRow;
  /** When the list came. */
  knownAt: number;
  /** Does it unless the competition is over. */
  whileOpen: (act: () => void) => () => void;
  onPress: () => void;
  onPressUser: () => void;
  onPressComments: () => void;
}

export function EntryRow({ row, knownAt, whileOpen, onPress, onPressUser, onPressComments }: EntryRowProps) {
  const t = useTranslation('Feed.competitionEntries');
  const { colors } = useTheme().theme;
  const { id, rank, user, votesCount, commentsCount } = row;
  // The row calls the number votesCount and the hook clapsCount. knownAt goes along to tell how
  // old these numbers are.
  const reactions = useEntryReactions({ id, clapsCount: votesCount, commentsCount }, knownAt);
  // React Native asks the deepest view first who takes a touch, so the buttons inside keep their
  // own presses and the outer View gets what is left. The name repeats onPress to give screen
  // readers a real button.
  return (
    // The button is the name; a finger finds the whole row.
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      style={[styles.row, { borderColor: colors.divider }]}
    >
      <Text variant="p2SemiBold" color={colors.textSecondary} style={styles.rank}>
        {rank}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('goToProfile')}: ${user.name}`}
        onPress={onPressUser}
      >
        <Picture source={user.avatar} style={styles.avatar} />
      </Pressable>
      <View style={styles.words}>
        <Text variant="pSemiBold" numberOfLines={2} role="button" onPress={onPress}>
          {user.name}
        </Text>
        <View style={styles.reactions}>
          <ReactionCount
            Icon={ClapIcon}
            label={t('clap')}
            count={reactions.claps}
            isOn={reactions.hasClapped}
            onPress={whileOpen(() => void reactions.toggleClap())}
          />
          <ReactionCount
            Icon={CommentIcon}
            label={t('commentsLabel')}
            count={reactions.comments}
            onPress={whileOpen(onPressComments)}
          />
        </View>
      </View>
      <EntryMediaThumbnail {...row} />
    </View>
  );
}

/**
 * Audio shows the song icon even if a thumbnail exists. A video shows its thumbnail with the play
 * icon over it, which is why the picture comes first; any other entry without a thumbnail leaves
 * the dark box empty.
 */
function EntryMediaThumbnail({ mediaType, thumbnail }: Pick<CompetitionEntryRow, 'mediaType' | 'thumbnail'>) {
  return (
    <View style={styles.thumbnail}>
      {mediaType === 'audio' && <SongIcon width={20} height={20} color={palette.white100} />}
      {mediaType !== 'audio' && thumbnail && <Picture source={thumbnail} style={StyleSheet.absoluteFill} />}
      {mediaType === 'video' && <PlayIcon width={14} height={16} color={palette.white100} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  // Three digits, so that pictures and names stay in line.
  rank: { minWidth: 28 },
  avatar: { width: 42, height: 42, borderRadius: radius.full },
  words: { flex: 1, gap: spacing.s1 },
  reactions: { flexDirection: 'row', gap: spacing.s4 },
  thumbnail: {
    width: 64,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r3,
    backgroundColor: palette.black800,
    overflow: 'hidden',
  },
});
