import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ChevronLeft } from '../icons/ChevronLeft';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing, stroke } from '../tokens';
import { IconButton } from './IconButton';
import { Text } from './Text';

const BUTTON_SIZE = 36;

interface ScreenHeaderProps {
  title: string;
  /** For a title that names somebody. */
  onTitlePress?: () => void;
  onBack: () => void;
  /** While something runs that has to come to its end first. */
  isBackDisabled?: boolean;
  /** A round button of the same size, on the other side of the title. */
  action?: ReactNode;
}

/** The way back and the title in the middle, below the phone's own bar. */
export function ScreenHeader({ title, onTitlePress, onBack, isBackDisabled, action }: ScreenHeaderProps) {
  const t = useTranslation('Settings');
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.header, { paddingTop: top + spacing.s2, borderColor: colors.line }]}>
      <IconButton
        Icon={ChevronLeft}
        label={t('accessibility.back')}
        size={24}
        look="round"
        disabled={isBackDisabled}
        onPress={onBack}
      />
      <Text
        variant="pSemiBold"
        role={onTitlePress ? 'button' : title ? 'heading' : undefined}
        align="center"
        onPress={onTitlePress}
        style={styles.title}
      >
        {title}
      </Text>
      <View style={styles.button}>{action}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s2,
    borderBottomWidth: stroke.s2,
  },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  title: { flex: 1 },
});
