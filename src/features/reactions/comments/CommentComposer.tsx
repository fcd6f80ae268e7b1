import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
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
import type { CommentDraft } from './commentDrafts';

export interface CommentComposerProps {
  /** Of the viewer. */
  avatar: string;
  placeholder: string;
  /** Somebody whose comment is to be answered: the field is ready for it at once. */
  answers: object | null;
  draft: CommentDraft;
  /** Sends the draft, and answers whether it was taken. */
  onSubmit: () => Promise<boolean>;
  /** Told whether the field holds text of one's own writing, also when it goes away. What has come back waits there. */
  onWritingChange?: (isWriting: boolean) => void;
  /** Told when the cursor comes into the field and leaves it. */
  onFocusChange?: (isFocused: boolean) => void;
}

/** With one line in it. */
const FIELD_HEIGHT = 40;

/** The field below a list of comments. One text is sent at a time; what is typed meanwhile stays. */
export function CommentComposer({
  avatar,
  placeholder,
  answers,
  draft,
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
  const { text, isSending } = useStore(draft);

  useEffect(() => {
    if (answers) openField(field.current);
  }, [answers]);

  // A text that wasn't taken comes back into the field. The notice that says why leaves all its lines free.
  const [fieldHeight, setFieldHeight] = useState(FIELD_HEIGHT);
  useKeepNoticesAbove(fieldHeight + spacing.s3 * 2);

  const hasText = text.trim() !== '';
  const [textAtOpening] = useState(text);
  const isWriting = hasText && text !== textAtOpening;
  const tellWriting = useEffectEvent((isNow: boolean) => onWritingChange?.(isNow));
  useEffect(() => {
    tellWriting(isWriting);
    return () => tellWriting(false);
  }, [isWriting]);

  const send = () => {
    keepCursor(field.current);
    void onSubmit();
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
        onLayout={({ nativeEvent }) => setFieldHeight(nativeEvent.layout.height)}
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
          onChangeText={(typed) => draft.setState({ text: typed })}
          onFocus={() => onFocusChange?.(true)}
          onBlur={() => onFocusChange?.(false)}
          multiline
          autoCapitalize="sentences"
          style={[textVariants.p, styles.text, { color: colors.textPrimary }]}
        />
      </View>
      {hasText && (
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
    minHeight: FIELD_HEIGHT,
    maxHeight: 100,
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s1,
    borderRadius: FIELD_HEIGHT / 2,
    borderWidth: stroke.s2,
  },
  text: { fontSize: 16, padding: 0 },
});
