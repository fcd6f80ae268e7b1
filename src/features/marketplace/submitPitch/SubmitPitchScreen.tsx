import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace, useBack } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { GenericModal } from '#/design/components/GenericModal';
import { Loader } from '#/design/components/Loader';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import { PhotoSourceModal } from '#/features/media/photos/PhotoSourceModal';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { LoadFailure } from '../components/ListStatus';
import { usePitchQuestions } from '../pitches/queries';
import { SubmitPitchForm } from './SubmitPitchForm';
import { useSubmitPitchForm } from './useSubmitPitchForm';

/** An artist applies to a pitch. */
export function SubmitPitchScreen() {
  const t = useTranslation('Marketplace.submitPitch');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s6;
  const pitchId = getRouteParam(useLocalSearchParams().pitchId);
  const questions = usePitchQuestions(pitchId ?? null);
  const form = useSubmitPitchForm(pitchId, questions.data ?? []);
  /** Where somebody wants to go who has written something. */
  const [wayOut, setWayOut] = useState<{ go: () => void } | null>(null);

  const leave = () => navigateBackOrReplace(router, ROUTES.FEED);
  const askBefore = (go: () => void) => {
    if (form.isSending) return;
    if (form.hasContent) setWayOut({ go });
    else go();
  };
  const handleBack = () => askBefore(leave);
  // The way that most people take.
  useBack(form.hasContent || form.isSending, handleBack);

  const leaveAfterSending = () => {
    if (router.canGoBack() || !pitchId) leave();
    else router.replace({ pathname: ROUTES.PITCH_DETAILS, params: { pitchId, hideApply: '0' } });
  };

  return (
    <ScreenWithTabBar
      activeTab={BOTTOM_TABS.MARKETPLACE}
      hidesBar={useIsKeyboardVisible()}
      beforeTabChange={askBefore}
    >
      <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader title={t('title')} onBack={handleBack} />
        {questions.isLoading ? (
          <View testID="submit-pitch-questions-loader" style={styles.middle}>
            <Loader />
          </View>
        ) : questions.isError && !questions.data ? (
          <View style={styles.middle}>
            <LoadFailure retry={() => void questions.refetch()} />
          </View>
        ) : (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.form, { paddingBottom }]}
          >
            <SubmitPitchForm questions={questions.data ?? []} form={form} />
          </ScrollView>
        )}
      </AboveKeyboard>
      <PhotoSourceModal
        {...form.photoChoice.sourceModal}
        title={t('photoSourceTitle')}
        subtitle={t('photoSourceSubtitle')}
      />
      <GenericModal
        visible={wayOut !== null}
        variant="destructive"
        title={t('discard.title')}
        message={t('discard.message')}
        confirmText={t('discard.confirm')}
        cancelText={t('discard.cancel')}
        onConfirm={() => {
          setWayOut(null);
          wayOut?.go();
        }}
        onClose={() => setWayOut(null)}
      />
      <GenericModal
        visible={form.isSent}
        title={t('successTitle')}
        message={t('successMessage')}
        confirmText={t('close')}
        onConfirm={leaveAfterSending}
        onClose={leaveAfterSending}
      />
    </ScreenWithTabBar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, justifyContent: 'center' },
  form: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
});
