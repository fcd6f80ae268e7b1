/*
 * Lets the brand pick how long an invited artist has to answer, as a radio group above two
 * buttons. The modal holds no state: the parent passes the selected option in and hears of each
 * press at once, before the viewer continues or cancels. The options come from
 * `RESPONSE_DEADLINE_OPTIONS`, so a new entry there appears here and needs a text under `options`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { RESPONSE_DEADLINE_OPTIONS, type ResponseDeadline } from './useApplicationSteps';

interface ResponseDeadlineModalProps {
  visible: boolean;
  /**
   * Compared with the options by `labelKey`, so exactly one row is marked as long as those keys
   * stay unique.
   */
  selectedDeadline: ResponseDeadline;
  /**
   * Called on every press of a row, even the one already selected. Cancelling afterwards does not
   * call it again with the earlier choice.
   */
  onSelectDeadline: (deadline: ResponseDeadline) => void;
  /**
   * Also called when the modal itself asks to close, so the parent has one path for every way out
   * without continuing.
   */
  onCancel: () => void;
  /**
   * Takes no deadline, since the parent already has it from `onSelectDeadline`.
   */
  onContinue: () => void;
}

export function ResponseDeadlineModal({
  visible,
  selectedDeadline,
  onSelectDeadline,
  onCancel,
  onContinue,
}: ResponseDeadlineModalProps) {
  const t = useTranslation('BrandProfile.applicationDetails.deadlineModal');
  const { colors } = useTheme().theme;
  return (
    <GenericModal visible={visible} onClose={onCancel} containerStyle={styles.card}>
      <View style={styles.content}>
        <Text variant="h5" role="heading">
          {t('title')}
        </Text>
        <Text variant="p2" color={colors.textSecondary}>
          {t('description')}
        </Text>
        <View role="radiogroup" accessibilityLabel={t('label')}>
          <Text variant="p2SemiBold">{t('label')}</Text>
          {RESPONSE_DEADLINE_OPTIONS.map((option) => (
            <DeadlineRow
              key={option.labelKey}
              label={t(`options.${option.labelKey}`)}
              isSelected={option.labelKey === selectedDeadline.labelKey}
              onPress={() => onSelectDeadline(option)}
            />
          ))}
        </View>
        <View style={styles.buttons}>
          <Button size="sm" variant="outline" title={t('cancel')} onPress={onCancel} style={styles.button} />
          <Button size="sm" title={t('continue')} onPress={onContinue} style={styles.button} />
        </View>
      </View>
    </GenericModal>
  );
}

interface DeadlineRowProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The radio role and `aria-checked` tell a screen reader what the drawn circle tells the eye. The
 * dot inside is mounted only while the row is selected.
 */
function DeadlineRow({ label, isSelected, onPress }: DeadlineRowProps) {
  const { colors } = useTheme().theme;
  // Shared by ring and dot, so the two cannot differ in colour.
  const color = isSelected ? colors.primary : colors.inputBorder;
  return (
    <Pressable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.row}>
      <View style={[styles.circle, { borderColor: color }]}>
        {isSelected && <View style={[styles.dot, { backgroundColor: color }]} />}
      </View>
      <Text>{label}</Text>
    </Pressable>
  );
}

/**
 * The dot is half as wide as its circle and centred by it. Both buttons have `flex: 1`, so they
 * stay equally wide whatever their texts.
 */
const styles = StyleSheet.create({
  card: { width: '90%', maxWidth: 360, borderRadius: radius.r6 },
  content: { gap: spacing.s4, padding: spacing.s5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingVertical: spacing.s2 },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    borderWidth: stroke.s3,
  },
  dot: { width: 10, height: 10, borderRadius: radius.full },
  buttons: { flexDirection: 'row', gap: spacing.s3 },
  button: { flex: 1, minHeight: 40 },
});
