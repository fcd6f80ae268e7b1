import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { SettingsIcon } from '#/design/icons/SettingsIcon';
import { SquarePlusIcon } from '#/design/icons/SquarePlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';

interface ProfileHeaderProps {
  title: string;
  onCreate: () => void;
  onSettings: () => void;
}

export function ProfileHeader({ title, onCreate, onSettings }: ProfileHeaderProps) {
  const t = useTranslation('Profile');
  return (
    <View style={styles.header}>
      <Text variant="h1" role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      <ProfileIconButton label={t('actions.create')} onPress={onCreate}>
        <SquarePlusIcon size={28} color={palette.white100} />
      </ProfileIconButton>
      <ProfileIconButton label={t('actions.settings')} onPress={onSettings}>
        <SettingsIcon width={21} height={21} color={palette.white100} />
      </ProfileIconButton>
    </View>
  );
}

interface ProfileIconButtonProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

function ProfileIconButton({ label, onPress, children }: ProfileIconButtonProps) {
  const { darkControl } = useTheme().theme.colors;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor: darkControl }, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 56 },
  title: { flex: 1 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  pressed: { opacity: 0.8 },
});
