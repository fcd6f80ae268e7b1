import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getEnv } from '#/core/api/configuration';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { PressOutside } from '#/design/components/PressOutside';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, shadows, spacing, stroke } from '#/design/tokens';
import { openWebAddress } from '#/platform/openWebAddress';

/** The other way to write to support: a letter from one's own mail program. */
export function MailMenu() {
  const t = useTranslation('Profile.actions');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const address = getEnv('SUPPORT_EMAIL');
  if (!address) return null;

  return (
    <>
      <IconButton
        Icon={ThreeDotsIcon}
        label={t('more')}
        size={18}
        look="round"
        onPress={() => setIsOpen(true)}
      />
      <Window
        transparent
        animationType="fade"
        visible={isOpen}
        onRequestClose={close}
        accessibilityLabel={t('more')}
      >
        <PressOutside onPress={close} />
        <MailBox
          onPress={() => {
            close();
            openWebAddress(`mailto:${address}`);
          }}
        />
      </Window>
    </>
  );
}

function MailBox({ onPress }: { onPress: () => void }) {
  const t = useTranslation('SettingsContact');
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.box, { top: top + 60, backgroundColor: colors.surface, borderColor: colors.line }]}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Text>{t('contactEmailBox')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    right: spacing.s4,
    borderWidth: stroke.s2,
    borderRadius: radius.r6,
    ...shadows.md,
  },
  row: { paddingVertical: spacing.s3, paddingHorizontal: spacing.s4 },
});
