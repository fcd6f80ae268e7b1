import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { AlbumTrackCard } from './AlbumTrackCard';
import type { AlbumForm } from './albumUpload';
import type { useAlbumForm } from './useAlbumForm';

interface AlbumTracksSectionProps {
  form: AlbumForm;
  actions: ReturnType<typeof useAlbumForm>['tracks'];
}

export function AlbumTracksSection({ form: { tracks, mainArtist }, actions }: AlbumTracksSectionProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.list}>
      {tracks.map((track, index) => (
        <AlbumTrackCard
          key={track.key}
          track={track}
          number={index + 1}
          mainArtist={mainArtist.trim()}
          onChange={(changes) => actions.change(track.key, changes)}
          onMoveUp={index > 0 ? () => actions.move(index, -1) : undefined}
          onMoveDown={index < tracks.length - 1 ? () => actions.move(index, 1) : undefined}
          onRemove={() => actions.remove(track.key)}
          onChooseSound={() => actions.chooseSound(track)}
          onReplaceSound={() => actions.replaceSound(track)}
        />
      ))}
      <Button
        size="sm"
        variant="tertiary"
        title={t('addTracks')}
        icon={<PlusIcon width={14} height={14} iconColor={colors.textPrimary} />}
        onPress={actions.add}
        style={[styles.add, { backgroundColor: colors.control }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.s4 },
  add: { alignSelf: 'flex-start' },
});
