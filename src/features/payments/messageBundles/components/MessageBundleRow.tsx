import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AmountField } from '#/design/components/AmountField';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { EditableMessageBundle, MessageBundleField } from '../bundleRows';

interface MessageBundleRowProps {
  bundle: EditableMessageBundle;
  /** From 0. */
  index: number;
  isLocked: boolean;
  onRemove: (id: number) => void;
  onUpdate: (id: number, field: MessageBundleField, typed: string) => void;
}

export function MessageBundleRow({ bundle, index, isLocked, onRemove, onUpdate }: MessageBundleRowProps) {
  const t = useTranslation('MessagesSetup');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.row}>
      <View style={styles.header}>
        <Text variant="pSemiBold">{t('bundle', { number: index + 1 })}</Text>
        {/* The first one stays: there is always a row to fill in. */}
        {index > 0 && (
          <IconButton
            Icon={DeleteIcon}
            label={t('deleteBundle')}
            color={colors.error}
            disabled={isLocked}
            onPress={() => onRemove(bundle.id)}
          />
        )}
      </View>
      <View style={styles.fields}>
        <AmountField
          placeholder={t('messages')}
          keyboardType="number-pad"
          value={bundle.messages}
          editable={!isLocked}
          onChangeText={(typed) => onUpdate(bundle.id, 'messages', typed)}
          style={styles.messages}
        />
        <AmountField
          placeholder={t('price')}
          unit={t('currency')}
          value={bundle.price}
          editable={!isLocked}
          onChangeText={(typed) => onUpdate(bundle.id, 'price', typed)}
          style={styles.price}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: spacing.s2 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 24 },
  fields: { flexDirection: 'row', gap: spacing.s3 },
  messages: { flex: 1 },
  price: { flex: 1.8 },
});
