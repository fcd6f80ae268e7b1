import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { FillingPicture } from '#/design/components/FillingPicture';
import { IconButton } from '#/design/components/IconButton';
import { Input } from '#/design/components/Input';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { CloseCross } from '#/design/icons/CloseCross';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { ABOVE_SUBMIT, useKeepNoticesAbove } from '#/design/noticePlace';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import type { UploadAsset } from '#/features/media/uploads/records';
import type { PitchQuestion } from '../pitches/records';
import type { SubmitPitchForm as Form } from './useSubmitPitchForm';

interface SubmitPitchFormProps {
  questions: readonly PitchQuestion[];
  form: Form;
}

export function SubmitPitchForm({ questions, form }: SubmitPitchFormProps) {
  const t = useTranslation('Marketplace.submitPitch');
  const { colors } = useTheme().theme;
  useKeepNoticesAbove(ABOVE_SUBMIT);
  return (
    <>
      {/* What is changed while the application is on its way wouldn't go with it. */}
      <View style={[styles.fields, form.isSending && styles.locked]}>
        {questions.map(({ id, question, required }) => (
          <Input
            key={id}
            multiline
            label={required ? `${question} *` : question}
            labelVariant="pSemiBold"
            labelColor={colors.textPrimary}
            placeholder={t('answerPlaceholder')}
            value={form.answers[id] ?? ''}
            onChangeText={(answer) => form.handleAnswerChange(id, answer)}
            style={styles.answer}
          />
        ))}
        {questions.length === 0 && <Text color={colors.placeholder}>{t('noQuestions')}</Text>}
        <View style={styles.attachments}>
          <Text variant="pSemiBold">{t('attachLabel')}</Text>
          <ScrollView
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            style={styles.strip}
          >
            <View style={styles.tiles}>
              {form.images.map((image) => (
                <ImageTile key={image.uri} image={image} onRemove={() => form.removeImage(image)} />
              ))}
              {form.photoChoice.isChoosing ? (
                <View style={[styles.tile, { backgroundColor: colors.inputBackground }]}>
                  <Loader />
                </View>
              ) : (
                form.canAddImages && (
                  <Pressable
                    accessibilityRole="button"
                    accessibilityLabel={t('attachHint')}
                    onPress={form.photoChoice.open}
                    style={({ pressed }) => [
                      styles.tile,
                      { backgroundColor: colors.inputBackground },
                      pressed && { opacity: PRESSED_OPACITY },
                    ]}
                  >
                    <PlusIcon width={24} height={24} iconColor={colors.textSecondary} />
                    <Text variant="p2" color={colors.textSecondary}>
                      {t('attachHint')}
                    </Text>
                  </Pressable>
                )
              )}
            </View>
          </ScrollView>
        </View>
      </View>
      <Button
        size="lg"
        title={t('send')}
        loading={form.isSending || form.photoChoice.isChoosing}
        onPress={form.handleSend}
      />
    </>
  );
}

function ImageTile({ image, onRemove }: { image: UploadAsset; onRemove: () => void }) {
  const t = useTranslation('Marketplace.submitPitch');
  const source = getImageSource(image.uri);
  return (
    <View style={styles.tile}>
      {source && <FillingPicture source={source} />}
      <IconButton
        Icon={CloseCross}
        label={t('removeImage')}
        size={10}
        look="onPicture"
        circle={24}
        style={styles.remove}
        onPress={onRemove}
      />
    </View>
  );
}

const TILE_SIZE = 160;

const styles = StyleSheet.create({
  fields: { gap: spacing.s5 },
  locked: { pointerEvents: 'none', opacity: 0.7 },
  answer: { minHeight: 120, textAlignVertical: 'top' },
  attachments: { gap: spacing.s2 },
  // To the edges of the screen.
  strip: { flexGrow: 0, marginHorizontal: -spacing.s4 },
  tiles: { flexDirection: 'row', gap: spacing.s3, paddingHorizontal: spacing.s4 },
  tile: {
    width: TILE_SIZE,
    height: TILE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    borderRadius: radius.r6,
    overflow: 'hidden',
  },
  remove: { position: 'absolute', top: spacing.s2, right: spacing.s2 },
});
