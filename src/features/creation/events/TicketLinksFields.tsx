import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { IconButton } from '#/design/components/IconButton';
import { Input } from '#/design/components/Input';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

interface TicketLinksFieldsProps {
  links: readonly string[];
  onChange: (links: readonly string[]) => void;
}

export function TicketLinksFields({ links, onChange }: TicketLinksFieldsProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newEvent');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.column}>
      <Text variant="pSemiBold">{t('ticketLinks')}</Text>
      {links.map((link, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a link has nothing but its place.
        <View key={index} style={styles.link}>
          <View style={styles.heading}>
            <Text variant="p2" color={colors.textSecondary}>
              {t('linkNumber', { number: index + 1 })}
            </Text>
            {index > 0 && (
              <IconButton
                Icon={DeleteIcon}
                label={t('deleteLink')}
                size={18}
                onPress={() => onChange(links.filter((_, other) => other !== index))}
              />
            )}
          </View>
          <Input
            accessibilityLabel={t('linkNumber', { number: index + 1 })}
            placeholder={t('linkPlaceholder')}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="url"
            value={link}
            onChangeText={(text) => onChange(links.map((other, place) => (place === index ? text : other)))}
          />
        </View>
      ))}
      <Button
        size="sm"
        variant="tertiary"
        title={t('addLink')}
        icon={<PlusIcon width={14} height={14} iconColor={colors.textPrimary} />}
        onPress={() => onChange([...links, ''])}
        style={[styles.add, { backgroundColor: colors.control }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.s3 },
  link: { gap: spacing.s1 },
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
  add: { alignSelf: 'flex-start' },
});
