import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { EarlyPressShield } from '#/design/components/EarlyPressShield';
import { GenericModal } from '#/design/components/GenericModal';
import { Loader } from '#/design/components/Loader';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import type { EntryKind } from '../records';
import { EntryPreview } from './EntryPreview';
import { MediaUploadStep } from './MediaUploadStep';
import { useParticipation } from './useParticipation';

interface ParticipateUploadModalProps {
  visible: boolean;
  competitionId: string;
  /** The kinds of entry that are taken; all when there is none. */
  allowedOptions: readonly EntryKind[];
  onClose: () => void;
}

const OPTIONS = [
  ['audio', 'uploadAudio'],
  ['video', 'uploadVideo'],
  ['photo', 'uploadPhoto'],
] as const;

/** From the kind of entry over the file to the finished entry. Each opening needs one of its own. */
export function ParticipateUploadModal({
  visible,
  competitionId,
  allowedOptions,
  onClose,
}: ParticipateUploadModalProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const flow = useParticipation({ competitionId, isOpen: visible, onClose });
  const { kind, file, isPreview, isSubmitted, errorMessage } = flow;

  const step = () => {
    if (kind && file && isPreview) {
      return <EntryPreview kind={kind} file={file} isSubmitting={flow.isSubmitting} onPost={flow.submit} />;
    }
    if (kind === 'audio' || kind === 'video') {
      return (
        <MediaUploadStep
          mediaType={kind}
          selected={file}
          onSelect={(taken) => flow.takeFile(kind, taken)}
          onRemove={() => flow.removeFile(kind)}
          onContinue={flow.showPreview}
        />
      );
    }
    return (
      <>
        <Text variant="h4" role="heading">
          {t('uploadOptionsTitle')}
        </Text>
        {OPTIONS.filter(([option]) => allowedOptions.length === 0 || allowedOptions.includes(option)).map(
          ([option, label]) => (
            <Pressable
              key={option}
              accessibilityRole="button"
              onPress={() => flow.choose(option)}
              style={({ pressed }) => [
                styles.option,
                { backgroundColor: colors.control },
                pressed && { opacity: PRESSED_OPACITY },
              ]}
            >
              <Text variant="pSemiBold">{t(label)}</Text>
              {option === 'photo' && flow.isPicking ? (
                <Loader size="small" />
              ) : (
                <ChevronRight width={20} height={20} color={colors.textPrimary} />
              )}
            </Pressable>
          ),
        )}
      </>
    );
  };

  return (
    <Window
      animationType="slide"
      visible={visible}
      onRequestClose={flow.back}
      accessibilityLabel={t('uploadOptionsTitle')}
    >
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader
          title={isPreview ? t(PREVIEW_TITLES[kind ?? 'photo']) : ''}
          onBack={flow.back}
          isBackDisabled={flow.isSubmitting}
        />
        <View style={[styles.step, { paddingBottom: bottom + spacing.s6 }]}>{step()}</View>
        {/* The button that leads to the preview stands where the one that enters the file is then. */}
        <EarlyPressShield key={`${kind} ${isPreview}`} />
        <GenericModal
          visible={isSubmitted || errorMessage !== ''}
          title={t(isSubmitted ? 'entrySuccessTitle' : 'entrySubmitErrorTitle')}
          message={isSubmitted ? t('entrySuccessMessage') : errorMessage}
          confirmText={t('entrySuccessClose')}
          confirmColor={palette.orange500}
          onConfirm={flow.dismissOutcome}
          onClose={flow.dismissOutcome}
        />
      </View>
    </Window>
  );
}

const PREVIEW_TITLES = {
  photo: 'photoPreviewTitle',
  audio: 'previewAudioTitle',
  video: 'previewVideoTitle',
} as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  step: { flex: 1, gap: spacing.s3, padding: spacing.s4 },
  option: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r6,
  },
});
