import { useRouter } from 'expo-router';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { pauseAfter } from '#/core/query/pauses';
import { dropRestoredAnswers } from '#/core/query/persistence';
import { queryClient } from '#/core/query/queryClient';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '../theme/ThemeProvider';
import { spacing } from '../tokens';
import { Announcement } from './Announcement';
import { Button } from './Button';

interface FallibleProps {
  children: ReactNode;
  /** Nobody misses it: without it, the rest goes on. It comes back by itself. */
  isExtra?: boolean;
  /** The way out of what is no screen. */
  onLeave?: () => void;
  /** Of what it lies on, where that isn't the page. */
  backgroundColor?: string;
}

/** What can't be drawn takes nothing away but itself. Without this around it, one bad record empties the whole window. */
export class Fallible extends Component<FallibleProps> {
  override state = { hasFailed: false };
  private failures = 0;
  private pause: ReturnType<typeof setTimeout> | undefined;

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    console.error('A part of the app could not be drawn', messageOf(error));
    const drawAgain = () => this.setState({ hasFailed: false });
    if (dropRestoredAnswers(queryClient)) return drawAgain();
    if (!this.props.isExtra) return;
    this.failures += 1;
    this.pause = setTimeout(drawAgain, pauseAfter(this.failures));
  }

  override componentWillUnmount() {
    clearTimeout(this.pause);
  }

  private tryAgain = () => {
    // What was drawn from them would fail again.
    void queryClient.resetQueries();
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    const { isExtra, children, ...place } = this.props;
    return isExtra ? null : <Failure onTryAgain={this.tryAgain} {...place} />;
  }
}

interface FailureProps extends Omit<FallibleProps, 'children' | 'isExtra'> {
  onTryAgain: () => void;
}

function Failure({ onTryAgain, onLeave, backgroundColor }: FailureProps) {
  const t = useTranslation('');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const leave = onLeave ?? (router.canGoBack() ? router.back : null);
  return (
    <View style={[styles.failure, { backgroundColor: backgroundColor ?? colors.background }]}>
      <Announcement align="center">{t('Common.somethingWrong')}</Announcement>
      <Button title={t('Feed.loadError.retry')} onPress={onTryAgain} />
      {leave && <Button title={t('Feed.artistProfile.header.goBack')} variant="outline" onPress={leave} />}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', gap: spacing.s4, padding: spacing.s6 },
});
