import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { useSubmission } from '#/core/api/useSubmission';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { GenericBottomSheet, type SheetControl } from '#/design/components/GenericBottomSheet';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { CheckMarkIcon } from '#/design/icons/CheckMarkIcon';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { REPORT_REASONS, type ReportContentType, type ReportReason } from './records';
import { createReport } from './service';

interface ReportedThing {
  contentId: string | undefined;
  /** Comments, replies and people are reported as "POST", with their own id. */
  contentType?: ReportContentType;
}

/** Asks what is wrong with something. */
export function ReportBottomSheet({ isOpen, onClose, onClosed, ...thing }: SheetControl & ReportedThing) {
  const t = useTranslation('Feed.postMenu');
  const { colors } = useTheme().theme;
  return (
    <GenericBottomSheet
      label={t('report')}
      isOpen={isOpen}
      onClose={onClose}
      onClosed={onClosed}
      snapPoints={['80%']}
      // The list scrolls; the sheet is pulled by its handle.
      enableContentPanningGesture={false}
      backgroundColor={colors.page}
      handleIndicatorColor={colors.inputBorder}
    >
      <ReportForm {...thing} close={onClose} />
    </GenericBottomSheet>
  );
}

function ReportForm({ contentId, contentType = 'POST', close }: ReportedThing & { close: () => void }) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const [reason, setReason] = useState<ReportReason | null>(null);
  const [isSent, setIsSent] = useState(false);
  const { submit, isSubmitting, errorMessage, dismissError } = useSubmission();

  const choose = (chosen: ReportReason) => {
    setReason(chosen === reason ? null : chosen);
    dismissError();
  };

  const send = async (chosen: ReportReason) => {
    try {
      if (!contentId) throw new Error('Nothing to report');
      await createReport({ contentId, contentType, reason: [chosen] });
    } catch (error) {
      console.warn('Report submission error:', messageOf(error));
      throw new Error(t('report.submissionError'));
    }
    setIsSent(true);
  };

  const button = isSent ? (
    <Button size="lg" title={t('report.done')} onPress={close} />
  ) : (
    reason && (
      <Button
        size="lg"
        title={t('report.submit')}
        loading={isSubmitting}
        onPress={() => void submit(() => send(reason))}
      />
    )
  );

  return (
    <View style={styles.sheet}>
      <View style={[styles.header, { borderColor: colors.line }]}>
        <IconButton
          Icon={CloseCross}
          label={t('accessibility.close')}
          size={24}
          look="round"
          onPress={close}
        />
        <Text variant="pSemiBold" role="heading" align="center" style={styles.title}>
          {t('postMenu.report')}
        </Text>
        <View style={{ width: 36 }} />
      </View>

      {isSent ? (
        <View style={styles.thanks}>
          <Announcement variant="h5">{t('report.thanksTitle')}</Announcement>
          <Text color={colors.textSecondary}>{t('report.thanksBody')}</Text>
        </View>
      ) : (
        <ScrollView contentContainerStyle={[styles.body, !button && styles.lastBody]}>
          <Text variant="h5" align="center">
            {t('report.whyTitle')}
          </Text>
          <Text align="center" color={colors.textSecondary} style={styles.anonymous}>
            {t('report.anonymous')}
          </Text>
          {REPORT_REASONS.map((name) => (
            <ReasonCard
              key={name}
              text={t(`report.reasons.${name}`)}
              isChosen={name === reason}
              disabled={isSubmitting}
              onPress={() => choose(name)}
            />
          ))}
        </ScrollView>
      )}

      {errorMessage !== '' && (
        <Announcement align="center" color={colors.error} style={styles.failure}>
          {errorMessage}
        </Announcement>
      )}
      {button && <View style={styles.foot}>{button}</View>}
    </View>
  );
}

interface ReasonCardProps {
  text: string;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
}

function ReasonCard({ text, isChosen, disabled, onPress }: ReasonCardProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      style={[styles.reason, { backgroundColor: colors.raised, borderColor: colors.line }]}
    >
      <Text style={styles.fill}>{text}</Text>
      <View style={[styles.box, { borderColor: isChosen ? colors.textPrimary : colors.border }]}>
        {isChosen && <CheckMarkIcon width={12} height={12} color={colors.textPrimary} />}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingHorizontal: spacing.s4 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: spacing.s3,
    borderBottomWidth: stroke.s2,
  },
  title: { flex: 1 },
  body: { gap: spacing.s2_5, paddingVertical: spacing.s6 },
  /** Without a button, the list reaches to the edge. */
  lastBody: { paddingBottom: spacing.s10 },
  foot: { paddingTop: spacing.s3, paddingBottom: spacing.s10 },
  anonymous: { marginBottom: spacing.s3 },
  failure: { paddingVertical: spacing.s3 },
  thanks: { flex: 1, gap: spacing.s3, paddingVertical: spacing.s6 },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.r6,
    borderWidth: stroke.s2,
  },
  fill: { flex: 1 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r2,
    borderWidth: stroke.s2,
  },
});
