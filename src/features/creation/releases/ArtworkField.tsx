import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ArtworkUploadIcon } from '#/design/icons/ArtworkUploadIcon';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import type { ReleaseNamespace } from './releaseForm';

const SIZE = 160;

interface ArtworkFieldProps {
  namespace: ReleaseNamespace;
  uri: string | null;
  choice: { open: () => void; isChoosing: boolean };
}

export function ArtworkField({ namespace, uri, choice }: ArtworkFieldProps) {
  const t = useTranslation(namespace);
  const { colors } = useTheme().theme;
  return (
    <View style={styles.column}>
      <Text variant="p2" color={colors.textSecondary}>
        {t('artworkLabel')}
      </Text>
      {choice.isChoosing ? (
        <View style={[styles.square, styles.coming, { backgroundColor: colors.raised }]}>
          <Loader />
        </View>
      ) : uri ? (
        <>
          <View role="img" accessibilityLabel={t('artworkPreviewAlt')}>
            <Picture source={{ uri }} style={styles.square} />
          </View>
          <Pressable
            accessibilityRole="button"
            onPress={choice.open}
            style={({ pressed }) => [
              styles.replace,
              { backgroundColor: colors.raised },
              pressed && { opacity: PRESSED_OPACITY },
            ]}
          >
            <DeleteIcon width={18} height={18} color={colors.textPrimary} />
            <Text variant="p2SemiBold">{t('replaceArtwork')}</Text>
          </Pressable>
        </>
      ) : (
        <Pressable
          accessibilityRole="button"
          onPress={choice.open}
          style={({ pressed }) => [
            styles.square,
            styles.empty,
            { backgroundColor: colors.raised, borderColor: colors.line },
            pressed && { opacity: PRESSED_OPACITY },
          ]}
        >
          <ArtworkUploadIcon width={40} height={40} color={colors.textPrimary} />
          <Text variant="p2SemiBold" align="center">
            {t('addArtwork')}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: spacing.s2 },
  square: { width: SIZE, height: SIZE, borderRadius: radius.r6 },
  coming: { alignItems: 'center', justifyContent: 'center' },
  empty: { alignItems: 'center', justifyContent: 'center', gap: spacing.s2, borderWidth: stroke.s2 },
  replace: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    minWidth: SIZE,
    minHeight: 36,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
});
