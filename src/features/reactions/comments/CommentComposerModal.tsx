import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { PressOutside } from '#/design/components/PressOutside';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';
import { CommentComposer, type CommentComposerProps } from './CommentComposer';
import type { ReplyTarget } from './useComments';

interface CommentComposerModalProps {
  visible: boolean;
  /** Who is answered; null for a comment of its own. */
  replyTarget: ReplyTarget | null;
  /** Of the viewer. */
  avatar: string;
  /** Answers whether the text was taken. It stays to be sent again otherwise. */
  onSubmit: CommentComposerProps['onSubmit'];
  onClose: () => void;
}

/** For pages that show comments without a field of their own below them. */
export function CommentComposerModal({ visible, onClose, ...composer }: CommentComposerModalProps) {
  const t = useTranslation('Feed.comments');
  const [isSending, setIsSending] = useState(false);
  const close = () => {
    if (!isSending) onClose();
  };

  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={close}
      accessibilityLabel={t('addComment')}
    >
      <Composer {...composer} onSending={setIsSending} onClose={close} onSent={onClose} />
    </Window>
  );
}

interface ComposerProps extends Omit<CommentComposerModalProps, 'visible'> {
  onSending: (isSending: boolean) => void;
  onSent: () => void;
}

function Composer({ replyTarget, avatar, onSubmit, onSending, onSent, onClose }: ComposerProps) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;

  const submit: CommentComposerProps['onSubmit'] = async (text, isMoreTyped) => {
    onSending(true);
    const isTaken = await onSubmit(text, isMoreTyped);
    onSending(false);
    if (isTaken && !isMoreTyped()) onSent();
    return isTaken;
  };

  return (
    <AboveKeyboard style={styles.window}>
      <PressOutside onPress={onClose} />
      <View style={{ backgroundColor: colors.background }}>
        <CommentComposer
          avatar={avatar}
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
