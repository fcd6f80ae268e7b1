import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { SettingsIcon } from '#/design/icons/SettingsIcon';
import { SquarePlusIcon } from '#/design/icons/SquarePlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';

interface ProfileHeaderProps {
  title: string;
  /** Each button is there when it has something to do. */
  onBack?: () => void;
  onCreate?: () => void;
  createLabel?: string;
  onSettings?: () => void;
}

/** The head of the tabs that are one's own. */
export function ProfileHeader({ title, onBack, onCreate, createLabel, onSettings }: ProfileHeaderProps) {
  const t = useTranslation('Profile');
  const tBack = useTranslation('Settings.accessibility');
  return (
    <View style={styles.header}>
      {onBack && (
        <ProfileIconButton label={tBack('back')} onPress={onBack}>
          <ChevronLeft width={20} height={20} color={palette.white100} />
        </ProfileIconButton>
      )}
      <Text variant="h1" role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      {onCreate && (
        <ProfileIconButton label={createLabel ?? t('actions.create')} onPress={onCreate}>
          <SquarePlusIcon size={28} color={palette.white100} />
        </ProfileIconButton>
      )}
      {onSettings && (
        <ProfileIconButton label={t('actions.settings')} onPress={onSettings}>
          <SettingsIcon width={21} height={21} color={palette.white100} />
        </ProfileIconButton>
      )}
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
    <IconButton label={label} circle={40} style={{ backgroundColor: darkControl }} onPress={onPress}>
      {children}
    </IconButton>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 56 },
  title: { flex: 1 },
});
