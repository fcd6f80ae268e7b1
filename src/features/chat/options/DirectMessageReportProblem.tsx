import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppError } from '#/core/api/appError';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, spacing, stroke } from '#/design/tokens';
import { createChatProfileReport, createChatReport } from '#/features/reactions/reports/service';

interface DirectMessageReportProblemProps {
  conversationId: string;
  reportedProfileId: string;
  /** One that this person has written. Left out, it is about the person alone. */
  message?: { id: string; text?: string };
  onClose: () => void;
  /** Told when everything has been taken in. */
  onReportSuccess: () => void;
}

/** What the back end calls a reason, and its text. */
const REASONS = [
  ['harassment', 'harassment'],
  ['scam_or_fraud', 'scamOrFraud'],
  ['impersonation', 'impersonation'],
  ['inappropriate', 'inappropriate'],
  ['hate_speech', 'hateSpeech'],
  ['other', 'other'],
] as const;

/** Asks what is wrong; the answer is sent at once. It is there only while it is open. */
export function DirectMessageReportProblem({
  onClose,
  onReportSuccess,
  ...reported
}: DirectMessageReportProblemProps) {
  const t = useTranslation('Chats.reportProblemModal');
  const { colors } = useTheme().theme;
  const { top, bottom } = useSafeAreaInsets();
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice({ ownWords: t('submitFailed') });
  const send = useReports(reported);

  const report = (reason: string) =>
    submit(async () => {
      await send(reason).catch((error: unknown) => {
        // A refusal is told in the reader's language, a broken connection in its own words.
        throw error instanceof AppError && error.code === 'REFUSED' ? new Error(t('submitFailed')) : error;
      });
      if (isWanted()) onReportSuccess();
    });

  return (
    <Window visible animationType="slide" onRequestClose={onClose} accessibilityLabel={t('title')}>
      <View style={[styles.screen, { backgroundColor: colors.background, paddingTop: top + spacing.s2 }]}>
        <View style={[styles.header, { borderColor: colors.line }]}>
          <IconButton
            Icon={CloseCross}
            label={t('close')}
            size={18}
            look="round"
            testID="report-problem-close-button"
            onPress={onClose}
          />
        </View>
        {isSubmitting ? (
          <Loader fullScreen />
        ) : (
          <ScrollView contentContainerStyle={[styles.body, { paddingBottom: bottom + spacing.s6 }]}>
            <Text variant="h4" role="heading">
              {t('title')}
            </Text>
            <Text color={colors.textSecondary} style={styles.subtitle}>
              {t('subtitle')}
            </Text>
            {REASONS.map(([reason, text]) => (
              <Pressable
                key={reason}
                accessibilityRole="button"
                accessibilityLabel={t(`options.${text}`)}
                testID={`report-option-${reason}`}
                onPress={() => void report(reason)}
                style={({ pressed }) => [styles.reason, pressed && { opacity: PRESSED_OPACITY }]}
              >
                <Text variant="pSemiBold" style={styles.reasonText}>
                  {t(`options.${text}`)}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        )}
      </View>
    </Window>
  );
}

type Reported = Omit<DirectMessageReportProblemProps, 'onClose' | 'onReportSuccess'>;

/** A message is reported together with who wrote it. Of two reports, one that was taken in isn't sent again. */
function useReports({ conversationId, reportedProfileId, message }: Reported) {
  const accepted = useRef(new Set<string>());

  return async (chosen: string) => {
    const reason = [chosen];
    const reports = {
      message: () =>
        message &&
        createChatReport({
          conversationId,
          messageId: message.id,
          messageText: message.text,
          messageSenderId: reportedProfileId,
          reason,
        }),
      person: () => createChatProfileReport({ conversationId, reportedProfileId, reason }),
    };
    const outcomes = await Promise.allSettled(
      Object.entries(reports).map(async ([about, create]) => {
        if (accepted.current.has(about)) return;
        await create();
        accepted.current.add(about);
      }),
    );
    for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s2, borderBottomWidth: stroke.s2 },
  body: { paddingHorizontal: spacing.s4, paddingTop: spacing.s6 },
  subtitle: { marginTop: spacing.s2, marginBottom: spacing.s4 },
  reason: { paddingVertical: spacing.s3_5 },
  reasonText: { fontFamily: fontFamily.medium },
});
