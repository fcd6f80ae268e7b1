import { StyleSheet, View } from 'react-native';
import { useStillInFront } from '#/core/navigation/inFront';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { PressOutside } from '#/design/components/PressOutside';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';
import { CommentComposer, type CommentComposerProps } from './CommentComposer';
import type { ReplyTarget } from './records';

interface CommentComposerModalProps extends Pick<CommentComposerProps, 'avatar' | 'draft' | 'onSubmit'> {
  visible: boolean;
  /** Who is answered; null for a comment of its own. */
  replyTarget: ReplyTarget | null;
  onClose: () => void;
}

/** For pages that show comments without a field of their own below them. */
export function CommentComposerModal({ visible, ...composer }: CommentComposerModalProps) {
  const t = useTranslation('Feed.comments');
  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={composer.onClose}
      accessibilityLabel={t('addComment')}
    >
      <Composer {...composer} />
    </Window>
  );
}

function Composer({
  replyTarget,
  onSubmit,
  onClose,
  ...composer
}: Omit<CommentComposerModalProps, 'visible'>) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  const isStillInFront = useStillInFront();

  /** A text that fails stays to be sent again, as does what was typed meanwhile. */
  const submit = async () => {
    const isTaken = await onSubmit();
    if (isTaken && isStillInFront() && composer.draft.getState().text === '') onClose();
    return isTaken;
  };

  return (
    <AboveKeyboard style={styles.window}>
      <PressOutside onPress={onClose} />
      <View style={{ backgroundColor: colors.background }}>
        <CommentComposer
          {...composer}
          placeholder={
            replyTarget ? t('replyPlaceholder', { username: replyTarget.username }) : t('addComment')
          }
          answers={replyTarget ?? NOBODY}
          onSubmit={submit}
        />
      </View>
    </AboveKeyboard>
  );
}

/** The field is ready at once here, whoever is answered. */
const NOBODY = {};

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.blackAlpha50 },
});
