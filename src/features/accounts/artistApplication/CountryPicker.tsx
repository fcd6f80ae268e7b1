/*
 * Shows a window that slides in with the list of countries. CountryPicker wraps the window around
 * CountryList and passes both callbacks through. Neither keeps a choice or closes anything: the
 * owner holds `visible` and has to set it to false after choosing as well as after closing.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing, stroke } from '#/design/tokens';
import { COUNTRIES, type Country } from './countries';
import { Flag } from './Flag';

interface CountryPickerProps extends CountryListProps {
  visible: boolean;
}

interface CountryListProps {
  /**
   * Gets the whole entry from COUNTRIES. `onClose` isn't called after it.
   */
  onChoose: (country: Country) => void;
  /**
   * Called by the button in the header and by the window's own request to close.
   */
  onClose: () => void;
}

export function CountryPicker({ visible, ...list }: CountryPickerProps) {
  const t = useTranslation('Auth.artist.addPhone');
  return (
    <Window
      animationType="slide"
      visible={visible}
      onRequestClose={list.onClose}
      accessibilityLabel={t('modalTitle')}
    >
      <CountryList {...list} />
    </Window>
  );
}

function CountryList({ onChoose, onClose }: CountryListProps) {
  const t = useTranslation('Auth.artist.addPhone');
  const { colors } = useTheme().theme;
  // The top inset pads the whole view, the bottom one just the content of the list. So rows pass
  // through the area at the lower edge, yet the last one can be scrolled clear of it.
  const { top, bottom } = useSafeAreaInsets();

  // `getItemLayout` spares the list from measuring its rows: row 10 begins at 520. That holds as
  // long as nothing stands above or between the rows in the list.
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <View style={[styles.header, { borderColor: colors.line }]}>
        <Text variant="h3" role="heading">
          {t('modalTitle')}
        </Text>
        <Pressable accessibilityRole="button" hitSlop={spacing.s3} onPress={onClose}>
          <Text variant="pSemiBold" color={palette.orange500}>
            {t('close')}
          </Text>
        </Pressable>
      </View>
      <FlatList
        data={COUNTRIES}
        keyExtractor={({ code }) => code}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        initialNumToRender={20}
        contentContainerStyle={{ paddingBottom: bottom }}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={item.name}
            onPress={() => onChoose(item)}
            style={({ pressed }) => [styles.country, pressed && { backgroundColor: colors.pill }]}
          >
            <Flag country={item} />
            <Text numberOfLines={1} style={styles.name}>
              {item.name}
            </Text>
          </Pressable>
        )}
      />
    </View>
  );
}

/**
 * Used for the style of a row and for the offsets in `getItemLayout`. If a row were drawn at
 * another height, the list would look for rows in the wrong places. The 20 rows drawn at first
 * come to 1040.
 */
const ROW_HEIGHT = 52;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s5,
    paddingVertical: spacing.s4,
    borderBottomWidth: stroke.s2,
  },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    height: ROW_HEIGHT,
    paddingHorizontal: spacing.s5,
  },
  name: { flex: 1 },
});
