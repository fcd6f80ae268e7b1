import { Pressable } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

/** Opens what else can be done, from the header. */
export function MoreButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation('BrandProfile.applicationDetails');
  const { textPrimary } = useTheme().theme.colors;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('moreOptions')}
      hitSlop={spacing.s3}
      onPress={onPress}
    >
      <ThreeDotsIcon width={24} height={24} color={textPrimary} />
    </Pressable>
  );
}
