import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';

interface EditedGenresProps {
  names: string[];
  onEdit: () => void;
}

export function EditedGenres({ names, onEdit }: EditedGenresProps) {
  const t = useTranslation('EditProfile');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <Text variant="h5" role="heading">
          {t('genres')}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('editGenres')}
          hitSlop={spacing.s2}
          onPress={onEdit}
        >
          <Text variant="button" color={colors.primary}>
            {t('edit')}
          </Text>
        </Pressable>
      </View>
      <View style={styles.pills}>
        {names.map((name) => (
          <View key={name} style={[styles.pill, { backgroundColor: colors.inputBackground }]}>
            <Text variant="p2">{name}</Text>
          </View>
        ))}
        {names.length === 0 && <Text color={colors.textTertiary}>{t('genresEmpty')}</Text>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s3 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  pill: { borderRadius: radius.full, paddingVertical: spacing.s2, paddingHorizontal: spacing.s4 },
});
