import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Loader } from '#/design/components/Loader';
import { TryAgain } from '#/design/components/TryAgain';
import { spacing } from '#/design/tokens';
import type { useComments } from './useComments';

type Thread = Pick<ReturnType<typeof useComments>, 'isLoading' | 'isError' | 'retry'>;

/** In place of comments that are on their way or couldn't be had; nothing once they are there. */
export function CommentsPending({ thread }: { thread: Thread }) {
  const t = useTranslation('Feed.comments');
  if (!thread.isLoading && !thread.isError) return null;
  return (
    <View style={styles.box}>
      {thread.isLoading ? <Loader size="small" /> : <TryAgain text={t('loadError')} retry={thread.retry} />}
    </View>
  );
}

const styles = StyleSheet.create({ box: { paddingVertical: spacing.s6 } });
