import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useStore } from 'zustand';
import { messageOf } from '#/core/api/messageOf';
import { useWhenCovered } from '#/core/navigation/inFront';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ArtworkUploadIcon } from '#/design/icons/ArtworkUploadIcon';
import { InfoIcon } from '#/design/icons/InfoIcon';
import { MicrophoneIcon } from '#/design/icons/MicrophoneIcon';
import { SendIcon } from '#/design/icons/SendIcon';
import { openField } from '#/design/openField';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke, textVariants } from '#/design/tokens';
import { ringAroundField } from '#/platform/focusRing';
import { keepCursor } from '#/platform/keepCursor';
import type { ChatMessage } from '../records';
import { AttachmentComing, AttachmentPreview } from './AttachmentPreview';
import { CHAT_MAX_MESSAGE_LENGTH, type Composer } from './composer';
import { pickAttachment } from './pickAttachment';
import { RecordingBar } from './RecordingBar';
import { ReplyBanner } from './ReplyBanner';
import { useKeptDraft } from './useKeptDraft';
import { createVoiceNote } from './voiceNote';

interface ComposeBarProps {
  conversationId: string;
  composer: Composer;
  messages: ChatMessage[];
  artistName: string;
  bottomInset: number;
  /** Nothing can be written; a press anywhere tells why. */
  isDisabled: boolean;
  onDisabledPress: () => void;
}

/** Where messages are written, pictures chosen and voice notes recorded. */
export function ComposeBar({
  conversationId,
  composer,
  messages,
  artistName,
  bottomInset,
  isDisabled,
  onDisabledPress,
}: ComposeBarProps) {
  const t = useTranslation('Chats.thread');
  const { colors } = useTheme().theme;
  const { attachment, isAttaching, replyingTo } = useStore(composer.draft);
  useKeptDraft(conversationId, composer);
  const [voiceNote] = useState(() => createVoiceNote(composer.sendVoiceNote));
  // It may have been taken back since.
  const answered = messages.find(({ id }) => id === replyingTo?.id) ?? replyingTo;
  const isRecording = useStore(voiceNote.state, ({ phase }) => phase !== 'idle');

  useEffect(() => voiceNote.discard, [voiceNote]);
  // Nobody is recorded behind another view, or for a message that can't be sent. What was said waits, as a text does.
  const fallSilent = () => {
    if (isRecording) void voiceNote.stop();
    // The microphone may just be opening.
    else voiceNote.discard();
  };
  useWhenCovered(fallSilent);
  const refuse = useEffectEvent(fallSilent);
  useEffect(() => {
    if (isDisabled) refuse();
  }, [isDisabled]);

  return (
    <View
      style={[
        styles.bar,
        {
          backgroundColor: colors.background,
          borderColor: colors.line,
          paddingBottom: bottomInset,
        },
      ]}
    >
      <View aria-hidden={isDisabled} style={[styles.content, isDisabled && styles.disabled]}>
        {answered && (
          <ReplyBanner
            message={answered}
            artistName={artistName}
            onCancel={() => composer.draft.setState({ replyingTo: null })}
          />
        )}
        {attachment && (
          <AttachmentPreview
            attachment={attachment}
            onRemove={() => composer.draft.setState({ attachment: null })}
          />
        )}
        {isAttaching && <AttachmentComing />}
        {isRecording ? (
          <RecordingBar voiceNote={voiceNote} />
        ) : (
          <WritingRow composer={composer} isDisabled={isDisabled} onRecord={voiceNote.start} />
        )}
      </View>
      {isDisabled && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('accessibility.messageInput')}
          onPress={onDisabledPress}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

interface WritingRowProps {
  composer: Composer;
  isDisabled: boolean;
  onRecord: () => Promise<void>;
}

function WritingRow({ composer, isDisabled, onRecord }: WritingRowProps) {
  const t = useTranslation('Chats.thread');
  const { colors } = useTheme().theme;
  const tPost = useTranslation('Feed.artistOwnerProfile.newPost');
  const tPhoto = useTranslation('EditProfile');
  const { text, attachment, isAttaching, replyingTo } = useStore(composer.draft);
  const field = useRef<TextInput>(null);
  const hasContent = text.trim() !== '' || attachment !== null || isAttaching;
  const isTooLong = text.length > CHAT_MAX_MESSAGE_LENGTH;
  const isUnsendable = isTooLong || isAttaching;

  useEffect(() => {
    if (replyingTo) openField(field.current);
  }, [replyingTo]);

  const attach = async () => {
    composer.draft.setState({ isAttaching: true });
    try {
      const attachment = await pickAttachment(() => showFailure(tPhoto('photoUnreadable')));
      composer.draft.setState({ attachment });
    } catch (error) {
      console.error('Failed to pick media:', messageOf(error));
      showFailure(new Error(tPost('photoPickError')));
    }
    composer.draft.setState({ isAttaching: false });
  };

  return (
    <>
      {isTooLong && (
        <View style={styles.limit}>
          <InfoIcon width={16} height={16} color={palette.white100} />
          <Announcement variant="p2" color={palette.white100} style={styles.limitText}>
            {t('limitReachedError')}
          </Announcement>
        </View>
      )}
      <View style={styles.row}>
        {!hasContent && (
          <IconButton
            Icon={ArtworkUploadIcon}
            label={t('accessibility.attachImage')}
            size={24}
            color={colors.textSecondary}
            look="round"
            circle={40}
            style={[styles.edge, { borderColor: colors.outline }]}
            onPress={() => void attach()}
          />
        )}
        <View {...ringAroundField} style={[styles.field, { backgroundColor: colors.inputBackground }]}>
          {/* Its lines give the field its height: a browser's field doesn't grow by itself. */}
          <Text aria-hidden style={[styles.text, styles.measure]}>{`${text}\u200b`}</Text>
          <TextInput
            ref={field}
            accessibilityLabel={t('accessibility.messageInput')}
            placeholder={t('typeMessage')}
            placeholderTextColor={colors.placeholder}
            cursorColor={colors.primary}
            selectionColor={colors.primary}
            value={text}
            onChangeText={(typed) => composer.draft.setState({ text: typed })}
            editable={!isDisabled}
            multiline
            style={[textVariants.p, styles.text, styles.input, { color: colors.textPrimary }]}
          />
        </View>
        {hasContent ? (
          <IconButton
            Icon={SendIcon}
            label={t('accessibility.send')}
            size={40}
            disabled={isUnsendable}
            onPress={() => {
              keepCursor(field.current);
              composer.send();
            }}
          />
        ) : (
          <View>
            <IconButton
              Icon={MicrophoneIcon}
              label={t('accessibility.voiceMessage')}
              size={22}
              look="round"
              circle={40}
              style={[styles.edge, { borderColor: colors.outline }]}
              onPress={() => void onRecord()}
            />
            {/* It takes the place of a button that many press twice. */}
            <EarlyPressShield ms={SECOND_THOUGHT_MS} />
          </View>
        )}
      </View>
    </>
  );
}

/** A press on it begins a recording at once. */
const SECOND_THOUGHT_MS = 600;

const styles = StyleSheet.create({
  edge: { borderWidth: stroke.s2 },
  bar: { paddingTop: spacing.s2, paddingHorizontal: spacing.s3, borderTopWidth: stroke.s2 },
  content: { gap: spacing.s2 },
  disabled: { opacity: 0.45 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s2 },
  field: {
    flex: 1,
    minHeight: 40,
    maxHeight: 120,
    overflow: 'hidden',
    // Half of the height of one line's field.
    borderRadius: 20,
  },
  text: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s2 },
  measure: { opacity: 0 },
  input: { position: 'absolute', inset: 0, textAlignVertical: 'top' },
  limit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s3,
    borderRadius: radius.r6,
    backgroundColor: palette.black900,
  },
  limitText: { flex: 1 },
});
