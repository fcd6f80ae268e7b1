/*
 * Wraps the app in its shared contexts, with the gesture root outermost and the Google sign-in
 * innermost. A provider moved outwards loses what it could read before: the theme, for instance,
 * can use the texts and the API client, but neither of them can use the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { BottomNavProvider } from '#/core/navigation/bottomNav';
import { ApiClientProvider } from '#/core/query/ApiClientProvider';
import { I18nProvider } from '#/core/texts/I18nProvider';
import { ThemeProvider } from '#/design/theme/ThemeProvider';
import { GoogleAuthProvider } from '#/features/accounts/google/GoogleAuthProvider';
import { FeedImageZoomProvider } from '#/features/feed/zoom/FeedImageZoomProvider';

/** What every screen, sheet and overlay can reach. The order matters: each may use the ones around it. */
export function AppProviders({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={styles.window}>
      <I18nProvider>
        <ApiClientProvider>
          <ThemeProvider>
            <BottomNavProvider>
              <FeedImageZoomProvider>
                <GoogleAuthProvider>{children}</GoogleAuthProvider>
              </FeedImageZoomProvider>
            </BottomNavProvider>
          </ThemeProvider>
        </ApiClientProvider>
      </I18nProvider>
    </GestureHandlerRootView>
  );
}

/**
 * The gesture root is a real view around the app, so it must fill the window for the screens
 * inside to have a height to fill.
 */
const styles = StyleSheet.create({ window: { flex: 1 } });
