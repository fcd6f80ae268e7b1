/*
 * Catches what its children throw while they are drawn, and puts a panel with a retry button in
 * their place, or nothing for an extra part. Children can come back in two ways: by themselves, if
 * dropRestoredAnswers returns true, or by a press, which resets the queries first. Errors in event
 * handlers and promises don't arrive here, as React boundaries don't catch those.
 */
import { useRouter } from 'expo-router';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { dropRestoredAnswers } from '#/core/query/persistence';
import { queryClient } from '#/core/query/queryClient';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

interface FallibleProps {
  children: ReactNode;
  /** Nobody misses it: without it, the rest goes on. */
  isExtra?: boolean;
}

/** What can't be drawn takes nothing away but itself. Without this around it, one bad record empties the whole window. */
export class Fallible extends Component<FallibleProps> {
  override state = { hasFailed: false };

  /**
   * React calls this before componentDidCatch, so the children are already marked as failed when
   * the error is logged.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    console.error('A part of the app could not be drawn', messageOf(error));
    // A second failure for which this returns false leaves the panel in sight, so the attempts
    // don't go round in a circle.
    if (dropRestoredAnswers(queryClient)) this.setState({ hasFailed: false });
  }

  private tryAgain = () => {
    // What was drawn from them would fail again.
    void queryClient.resetQueries();
    // Comes after the reset has begun, so the children mount on queries in their initial state.
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.isExtra ? null : <Failure onTryAgain={this.tryAgain} />;
  }
}

/**
 * A component of its own, because the class can't call hooks. An error in here goes to the next
 * boundary further out.
 */
function Failure({ onTryAgain }: { onTryAgain: () => void }) {
  const t = useTranslation('');
  const router = useRouter();
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.failure, { backgroundColor: colors.background }]}>
      <Announcement align="center">{t('Common.somethingWrong')}</Announcement>
      <Button title={t('Feed.loadError.retry')} onPress={onTryAgain} />
      {router.canGoBack() && (
        <Button title={t('Feed.artistProfile.header.goBack')} variant="outline" onPress={router.back} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: spacing.s4, padding: spacing.s6 },
});
