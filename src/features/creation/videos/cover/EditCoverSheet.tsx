/*
 * Draws the cover editor as two tabs over one shared choice. useCoverChoice holds the chosen
 * picture, the strip, the busy state and the save; this component shows them and passes the
 * strip's events back to it. The cover tab has the large picture, the filmstrip and the library
 * button, while the grid tab mounts ProfileGridCrop, which puts its crop function into a ref owned
 * here. Save reads that ref through the hook, so both tabs share one save, and the new file leaves
 * by onSelectCover.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import { Filmstrip } from './Filmstrip';
import { ProfileGridCrop } from './ProfileGridCrop';
import { type CoverSelection, type GetCrop, useCoverChoice } from './useCoverChoice';

interface EditCoverSheetProps {
  videoUri: string;
  /**
   * Read once, as the first choice. Without it the editor starts at second 0 of the video; with
   * it, no frame of the strip is selected until the artist picks one.
   */
  initialCoverUri?: string | null;
  /**
   * Can be called while a save is running, since the close button stays enabled. Once the editor
   * is unmounted, that save ends without calling onSelectCover.
   */
  onClose: () => void;
  /** Given a new file. The caller then closes the editor. */
  onSelectCover: (selection: CoverSelection) => void;
}

/** Chooses a video's cover: a picture from the video or from the library, and which part of it the profile shows. */
export function EditCoverSheet({ videoUri, initialCoverUri, onClose, onSelectCover }: EditCoverSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const { colors } = useTheme().theme;
  const insets = useSafeAreaInsets();
  const [tab, setTab] = useState<'cover' | 'grid'>('cover');
  // Filled by the grid tab's cell while it is mounted and null otherwise. Saving from the cover
  // tab therefore passes no crop to writeJpeg, and a crop placed in the grid counts when save is
  // pressed with that tab open.
  const crop = useRef<GetCrop>(null);
  const cover = useCoverChoice({
    videoUri,
    initialCoverUri,
    crop,
    onSaved: onSelectCover,
  });
  // Kept apart from choosing, because the two lock different things: saving disables the library
  // button and marks the crop view busy, while choosing disables save and shows the library button
  // as loading.
  const isSaving = cover.busy === 'saving';

  // The crop view is keyed by pictureId, not by the picture's address. When the sharp frame
  // replaces the small one the key stays the same and the crop keeps its place; another frame or
  // library picture gives a new key and a fresh crop. Without a picture the card shows a loader,
  // unless the strip has failed, when the announcement below takes over. Save waits for a picture
  // to exist.
  return (
    <View
      style={[
        styles.sheet,
        {
          backgroundColor: colors.background,
          paddingTop: insets.top,
          paddingBottom: Math.max(insets.bottom, spacing.s4),
        },
      ]}
    >
      <View style={[styles.header, { borderBottomColor: colors.line }]}>
        <IconButton Icon={CloseCross} label={t('close')} size={16} look="round" onPress={onClose} />
        <Text variant="h5" align="center" accessibilityRole="header" style={styles.fill}>
          {t('editCover')}
        </Text>
        <IconButton
          Icon={ChevronRight}
          label={t('save')}
          look="round"
          isBusy={isSaving}
          disabled={!cover.shownUri || cover.busy === 'choosing'}
          onPress={() => void cover.save()}
        />
      </View>
      <View role="tablist" style={styles.tabs}>
        <Tab label={t('coverTab')} isActive={tab === 'cover'} onPress={() => setTab('cover')} />
        <Tab label={t('profileGridTab')} isActive={tab === 'grid'} onPress={() => setTab('grid')} />
      </View>
      {tab === 'cover' ? (
        <View style={styles.content}>
          <Text variant="p2" align="center" color={colors.textSecondary}>
            {t('selectCoverSubtitle')}
          </Text>
          <View style={styles.room}>
            <View style={[styles.card, { backgroundColor: colors.control }]}>
              {cover.shownUri ? (
                <Picture
                  source={{ uri: cover.shownUri }}
                  accessibilityLabel="Selected cover frame"
                  style={StyleSheet.absoluteFill}
                />
              ) : (
                !cover.stripError && <Loader />
              )}
            </View>
          </View>
          <Filmstrip
            frames={cover.frames}
            selected={cover.frameIndex}
            selectedUri={cover.shownUri}
            onShow={cover.showFrame}
            onEnd={cover.endScrubbing}
          />
        </View>
      ) : (
        <ProfileGridCrop key={cover.pictureId} uri={cover.shownUri} isBusy={isSaving} getCrop={crop} />
      )}
      {[cover.stripError, cover.message].map(
        (problem) =>
          problem && (
            <Announcement key={problem} variant="p2" align="center" color={colors.error}>
              {problem}
            </Announcement>
          ),
      )}
      {tab === 'cover' && (
        <Button
          title={t('addFromCameraRoll')}
          disabled={isSaving}
          loading={cover.busy === 'choosing'}
          onPress={() => void cover.chooseFromLibrary()}
          style={styles.library}
        />
      )}
    </View>
  );
}

/**
 * Both states draw a border of the same width, transparent when inactive, so the labels don't move
 * when the tab changes.
 */
function Tab({ label, isActive, onPress }: { label: string; isActive: boolean; onPress: () => void }) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.tab, { borderBottomColor: isActive ? palette.orange500 : palette.transparent }]}
    >
      <Text variant="p2SemiBold" color={isActive ? colors.textPrimary : colors.textTertiary}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The card takes the full height of its room and derives its width from 9:16; maxWidth keeps it
 * inside a narrow room.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, gap: spacing.s3 },
  fill: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  tabs: { flexDirection: 'row', justifyContent: 'center', gap: spacing.s6 },
  tab: { paddingVertical: spacing.s2, borderBottomWidth: stroke.s4 },
  content: { flex: 1, gap: spacing.s4, paddingHorizontal: spacing.s4 },
  room: { flex: 1, alignItems: 'center' },
  card: {
    height: '100%',
    maxWidth: '100%',
    aspectRatio: 9 / 16,
    justifyContent: 'center',
    borderRadius: radius.r7,
    overflow: 'hidden',
  },
  library: { marginHorizontal: spacing.s4 },
});
