import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { AudioUploadIcon } from '#/design/icons/AudioUploadIcon';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { SHEET_RADIUS, spacing, stroke } from '#/design/tokens';
import type { ReleaseNamespace } from './releaseForm';

const MIN_HEIGHT = 220;

interface SoundBoxProps {
  namespace: ReleaseNamespace;
  /** What has been chosen, in a few words; empty when nothing has. */
  chosen: string;
  onChoose: () => void;
  onRemove: () => void;
}

/** The first step of a release: its sound, or all of them. */
export function SoundBox({ namespace, chosen, onChoose, onRemove }: SoundBoxProps) {
  const t = useTranslation(namespace);
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.box, { borderColor: colors.line }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('uploadTitle')}
        onPress={onChoose}
        style={({ pressed }) => [
          StyleSheet.absoluteFill,
          { backgroundColor: pressed ? colors.control : colors.raised },
        ]}
      />
      <View style={styles.passive}>
        <AudioUploadIcon width={36} height={36} color={colors.textPrimary} />
      </View>
      {chosen ? (
        <View style={styles.chosen}>
          <View style={styles.name}>
            <Text variant="pSemiBold" align="center" numberOfLines={2}>
              {chosen}
            </Text>
          </View>
          <IconButton Icon={DeleteIcon} label={t('removeAudio')} onPress={onRemove} />
        </View>
      ) : (
        <View aria-hidden style={[styles.passive, styles.texts]}>
          <Text variant="pSemiBold" align="center">
            {t('uploadTitle')}
          </Text>
          <Text variant="p2" align="center" color={colors.textSecondary}>
            {t('uploadSubtext')}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: MIN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    paddingVertical: 35,
    paddingHorizontal: 20,
    borderRadius: SHEET_RADIUS,
    borderWidth: stroke.s2,
    overflow: 'hidden',
  },
  // A press anywhere is one on the box.
  passive: { pointerEvents: 'none' },
  texts: { gap: spacing.s3 },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, pointerEvents: 'box-none' },
  name: { flexShrink: 1, pointerEvents: 'none' },
});
