import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { SendIcon } from '#/design/icons/SendIcon';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { openField } from '#/design/openField';
import { FootContext } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke, textVariants } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import { ringAroundField } from '#/platform/focusRing';
import { keepCursor } from '#/platform/keepCursor';

export interface CommentComposerProps {
  /** Of the viewer. */
  avatar: string;
  placeholder: string;
  /** Somebody whose comment is to be answered: the field is ready for it at once. */
  answers: object | null;
  /** Answers whether the text was taken. `isMoreTyped` tells whether more has been written since it was sent. */
  onSubmit: (text: string, isMoreTyped: () => boolean) => Promise<boolean>;
  /** Told whether the field holds text, also when it goes away. */
  onWritingChange?: (isWriting: boolean) => void;
  /** Told when the cursor comes into the field and leaves it. */
  onFocusChange?: (isFocused: boolean) => void;
}

/** With one line in it. */
const COMPOSER_HEIGHT = 64;

/** The field below a list of comments. One text is sent at a time; what is typed meanwhile stays. */
export function CommentComposer({
  avatar,
  placeholder,
  answers,
  onSubmit,
  onWritingChange,
  onFocusChange,
}: CommentComposerProps) {
  const t = useTranslation('Feed.comments');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  // A tab bar below it has the phone's own bar to itself.
  const roomBelow = useContext(FootContext) === 'tabBar' ? spacing.s2_5 : Math.max(bottom, spacing.s4);
  const isKeyboardVisible = useIsKeyboardVisible();
  const field = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const latest = useRef('');
  const change = (typed: string) => {
    latest.current = typed;
    setText(typed);
  };
  const [isSending, setIsSending] = useState(false);

  useEffect(() => {
    if (answers) openField(field.current);
  }, [answers]);

  useKeepNoticesAbove(COMPOSER_HEIGHT);

  const isWriting = text.trim() !== '';
  const tellWriting = useEffectEvent((isNow: boolean) => onWritingChange?.(isNow));
  useEffect(() => {
    tellWriting(isWriting);
    return () => tellWriting(false);
  }, [isWriting]);

  const send = async () => {
    keepCursor(field.current);
    setIsSending(true);
    const left = () => withoutSent(latest.current, text);
    if (await onSubmit(text, () => left() !== '')) change(left());
    setIsSending(false);
  };

  return (
    <View
      style={[
        styles.composer,
        {
          borderColor: colors.line,
          paddingBottom: isKeyboardVisible ? spacing.s2 : roomBelow,
        },
      ]}
    >
      <Picture source={artistPicture(avatar)} style={styles.avatar} />
      <View
        {...ringAroundField}
        style={[
          styles.field,
          {
            backgroundColor: colors.inputBackground,
            borderColor: colors.line,
          },
        ]}
      >
        <TextInput
          ref={field}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          placeholderTextColor={colors.placeholder}
          value={text}
          onChangeText={change}
          onFocus={() => onFocusChange?.(true)}
          onBlur={() => onFocusChange?.(false)}
          multiline
          autoCapitalize="sentences"
          style={[textVariants.p, styles.text, { color: colors.textPrimary }]}
        />
      </View>
      {isWriting && (
        <IconButton
          Icon={SendIcon}
          label={t('send')}
          size={40}
          circle={40}
          isBusy={isSending}
          onPress={send}
        />
      )}
    </View>
  );
}

/** What was typed on after a text had been sent. A text that was changed stays as it is. */
export function withoutSent(current: string, sent: string): string {
  return current.startsWith(sent) ? current.slice(sent.length).trimStart() : current;
}

const styles = StyleSheet.create({
  composer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s3,
    borderTopWidth: stroke.s2,
  },
  avatar: { width: 32, height: 32, borderRadius: radius.full },
  field: {
    flex: 1,
    minHeight: 40,
    maxHeight: 100,
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s1,
    // Half of the height of one line's field.
    borderRadius: 20,
    borderWidth: stroke.s2,
  },
  text: { fontSize: 16, padding: 0 },
});
