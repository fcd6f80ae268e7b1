import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { dismissNotice, showNotice } from '#/core/notices/noticeStore';
import { isArtistOrBrandRole, isFanRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Input } from '#/design/components/Input';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { SentBefore } from '#/design/components/SentBefore';
import { Text } from '#/design/components/Text';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { createContact } from '#/features/accounts/support/service';
import { useKeptForm } from '#/features/media/useKeptForm';
import { requireProfileId } from '#/features/profiles/service';
import { MailMenu } from '../components/MailMenu';

const SEND_HEIGHT = 54;
/** What is sent, and the words that wait until it has arrived. */
const MESSAGE = 'message to support';

const canUseContactForm = (role: string | undefined) => isFanRole(role) || isArtistOrBrandRole(role);

/** A message to support. It stays in its field until it has arrived. */
export function ContactPage() {
  const t = useTranslation('SettingsContact');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s7;
  const role = useSession().user?.role;
  const { submit, isSubmitting, isFromBefore, isWanted } = useSubmissionWithNotice({ about: MESSAGE });
  // Above the button that tries again.
  useKeepNoticesAbove(spacing.s7 + SEND_HEIGHT);
  const [hasArrived, setHasArrived] = useState(false);
  const [written, change, forget] = useKeptForm(hasArrived ? null : MESSAGE, { message: '' });
  const message = written?.message ?? '';
  const [isFocused, setIsFocused] = useState(false);

  const send = async () => {
    Keyboard.dismiss();
    const text = message.trim();
    if (!text) throw new Error(t('emptyFieldError'));
    try {
      if (!canUseContactForm(role)) throw new Error('Support answers nobody of this role.');
      await createContact({ profileId: await requireProfileId(), text });
    } catch (error) {
      throw new Error(t('error'), { cause: error });
    }
    forget();
    change(null);
    setHasArrived(true);
    if (!isWanted()) showNotice('SettingsContact.sent');
  };

  const leave = () => navigateBackOrReplace(router, ROUTES.SETTINGS);
  const finish = () => {
    setHasArrived(false);
    leave();
  };

  return (
    <AboveKeyboard style={[styles.page, { backgroundColor: colors.page }]}>
      <ScreenHeader title={t('title')} onBack={leave} action={<MailMenu />} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <SentBefore when={isFromBefore} />
        <Input
          accessibilityLabel={t('placeholder')}
          placeholder={t('placeholder')}
          value={message}
          onChangeText={(typed) => {
            change({ message: typed });
            dismissNotice();
          }}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          editable={!isSubmitting}
          multiline
          numberOfLines={8}
          style={[
            styles.message,
            { borderColor: isFocused ? colors.inputBorderFocused : colors.inputBorder },
          ]}
        />
        <Text variant="p2" color={colors.textSecondary}>
          {t('responseNote')}
        </Text>
        <View style={styles.space} />
        <Text variant="p2" color={colors.textSecondary}>
          {t('description')}
        </Text>
        <Button
          size="lg"
          title={isSubmitting ? t('sending') : t('send')}
          loading={isSubmitting}
          onPress={() => void submit(send)}
          style={styles.send}
        />
      </ScrollView>
      <GenericModal
        visible={hasArrived}
        title={t('successTitle')}
        message={t('success')}
        confirmText={t('ok')}
        confirmColor={palette.orange500}
        onConfirm={finish}
        onClose={finish}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 632,
    alignSelf: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  message: { minHeight: 180, textAlignVertical: 'top' },
  space: { flexGrow: 1, minHeight: spacing.s7 },
  send: { minHeight: SEND_HEIGHT },
});
