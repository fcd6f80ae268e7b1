import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { IconButton } from '#/design/components/IconButton';
import { Input } from '#/design/components/Input';
import { SettingsToggle } from '#/design/components/SettingsToggle';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { QuestionRow } from './pitchForm';

interface PitchQuestionsProps {
  questions: readonly QuestionRow[];
  onAdd: () => void;
  onRemove: (id: string) => void;
  onChange: (id: string, changes: Partial<QuestionRow>) => void;
}

/** What artists are asked when they apply. The first row always stays. */
export function PitchQuestions({ questions, onAdd, onRemove, onChange }: PitchQuestionsProps) {
  const t = useTranslation('Marketplace.createPitch');
  const { colors } = useTheme().theme;

  return (
    <View style={styles.column}>
      <View>
        <Text variant="pSemiBold">{t('questionsTitle')}</Text>
        <Text variant="p2" color={colors.textSecondary}>
          {t('questionsSubtitle')}
        </Text>
      </View>
      {questions.map(({ id, text, required }, index) => {
        const number = index + 1;
        return (
          <View key={id} style={styles.question}>
            <View style={styles.row}>
              <Text variant="p2" color={colors.textSecondary}>
                {t('questionLabel', { number })}
              </Text>
              {index > 0 && (
                <IconButton
                  Icon={DeleteIcon}
                  label={t('deleteQuestion')}
                  size={18}
                  color={colors.textSecondary}
                  onPress={() => onRemove(id)}
                />
              )}
            </View>
            <Input
              accessibilityLabel={t('questionLabel', { number })}
              placeholder={t('questionPlaceholder', { number })}
              value={text}
              onChangeText={(changed) => onChange(id, { text: changed })}
            />
            <View style={styles.row}>
              <Text variant="p2">{t('required')}</Text>
              <SettingsToggle
                accessibilityLabel={t('required')}
                value={required}
                onValueChange={(changed) => onChange(id, { required: changed })}
              />
            </View>
          </View>
        );
      })}
      <Button
        title={t('addQuestion')}
        variant="outline"
        size="sm"
        icon={<PlusIcon width={14} height={14} iconColor={colors.textPrimary} />}
        onPress={onAdd}
        style={styles.add}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s4 },
  question: { gap: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  add: { alignSelf: 'flex-start', minHeight: 36 },
});
