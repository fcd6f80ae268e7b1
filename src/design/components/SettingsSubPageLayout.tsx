import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useRoomAtFoot } from '../roomAtFoot';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing } from '../tokens';
import { AboveKeyboard } from './AboveKeyboard';
import { FormScrollView } from './FormScrollView';
import { ScreenHeader } from './ScreenHeader';

interface SettingsSubPageLayoutProps {
  title: string;
  children: ReactNode;
  /** Without the card behind the content. */
  transparentContent?: boolean;
  /** Stays under the header while the rest scrolls. */
  content?: ReactNode;
  /** Where the way back leads when the page was opened by its address. */
  parent?: string;
}

/** The frame of a settings page. */
export function SettingsSubPageLayout({
  title,
  children,
  transparentContent = false,
  content,
  parent = ROUTES.SETTINGS,
}: SettingsSubPageLayoutProps) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s7;

  return (
    <AboveKeyboard style={[styles.page, { backgroundColor: colors.page }]}>
      <ScreenHeader title={title} onBack={() => navigateBackOrReplace(router, parent)} />
      {content}
      <FormScrollView contentContainerStyle={[styles.scrolled, { paddingBottom }]}>
        <View style={[styles.card, !transparentContent && { backgroundColor: colors.raised }]}>
          {children}
        </View>
      </FormScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  scrolled: { paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  // Wider screens keep the content at a width that is easy to read.
  card: { width: '100%', maxWidth: 600, alignSelf: 'center', borderRadius: radius.r6, overflow: 'hidden' },
});
