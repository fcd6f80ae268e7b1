import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { explain } from '#/core/api/explain';
import { withoutFieldNames } from '#/core/api/fieldNames';
import { AUTH_ROLES, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { WrongAccountInStep } from '../signUp/WrongAccount';
import { useGenreSelection } from './useGenreSelection';

export function GenreSelectionScreen() {
  const kind = getAccountKind(useSession().user?.role);
  const t = useTranslation('Genres');
  const heading = useTranslation(kind === AUTH_ROLES.FAN ? 'Genres' : `Genres.${kind}`);
  const { colors } = useTheme().theme;
  const selection = useGenreSelection();

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: colors.background }]}>
      <View style={styles.heading}>
        <Text variant="h1" align="center" role="heading">
          {heading('title')}
        </Text>
        <Text align="center">{heading('subtitle')}</Text>
      </View>
      <View style={styles.area}>
        <ScrollView contentContainerStyle={styles.genres}>
          <Genres {...selection} />
        </ScrollView>
        <LinearGradient
          colors={[colors.background, colors.backgroundClear]}
          style={[styles.fade, styles.top]}
        />
        <LinearGradient
          colors={[colors.backgroundClear, colors.background]}
          style={[styles.fade, styles.bottom]}
        />
      </View>
      <View style={styles.footer}>
        {selection.setupError && (
          <Announcement variant="p2" color={palette.red100} align="center">
            {withoutFieldNames(explain(selection.setupError))}
          </Announcement>
        )}
        <Button
          size="lg"
          title={t(selection.isEditMode ? 'actions.done' : 'actions.continue')}
          loading={selection.isSaving}
          disabled={!selection.canContinue}
          onPress={selection.handleContinue}
        />
        <WrongAccountInStep />
      </View>
    </SafeAreaView>
  );
}

function Genres({
  genres,
  selectedGenres,
  isLoading,
  error,
  toggleGenre,
}: ReturnType<typeof useGenreSelection>) {
  // Like the server's messages that stand in their place, these texts are English for everybody.
  if (isLoading) return <Text>Loading genres</Text>;
  if (genres.length > 0) {
    return genres.map(({ id, name }) => (
      <GenrePill
        key={id}
        name={name}
        isSelected={selectedGenres.includes(id)}
        onPress={() => toggleGenre(id)}
      />
    ));
  }
  return error ? (
    <Announcement color={palette.red100} align="center">
      {explain(error, 'Unable to load genres.')}
    </Announcement>
  ) : (
    <Text>No genres available.</Text>
  );
}

interface GenrePillProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
}

function GenrePill({ name, isSelected, onPress }: GenrePillProps) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      aria-label={name}
      onPress={onPress}
      style={({ pressed }) => [
        styles.pill,
        { backgroundColor: isSelected ? colors.pillSelected : colors.pill },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Text variant="pSemiBold" color={isSelected ? colors.onPillSelected : colors.textPrimary}>
        {name}
      </Text>
    </Pressable>
  );
}

const FADE_HEIGHT = 50;

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: spacing.s7 },
  heading: { gap: spacing.s3, paddingHorizontal: spacing.s5 },
  area: { flex: 1 },
  genres: {
    flexGrow: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    gap: spacing.s3,
    paddingVertical: FADE_HEIGHT,
    paddingHorizontal: spacing.s5,
  },
  fade: { position: 'absolute', left: 0, right: 0, height: FADE_HEIGHT, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
  footer: { gap: spacing.s3, paddingHorizontal: spacing.s5, paddingBottom: spacing.s5 },
  pill: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: spacing.s5,
    borderRadius: radius.full,
  },
});
