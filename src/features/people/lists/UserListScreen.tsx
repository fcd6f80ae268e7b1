import { useRouter } from 'expo-router';
import { type ReactElement, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { SearchInput } from '#/design/components/SearchInput';
import { Text } from '#/design/components/Text';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import type { ProfileSheetUser } from '../openPerson';

/** A row: mostly a person, who can be handed on to `navigateProfileByRole` as they are. */
export interface ListUser extends ProfileSheetUser {
  verified?: boolean;
}

interface UserListScreenProps<User extends ListUser> {
  title: string;
  users: readonly User[];
  searchPlaceholder: string;
  /** For a list that is searched by the server: `users` are those it has found. */
  onSearchChange?: (text: string) => void;
  isLoading?: boolean;
  /** In place of rows, when there are none. */
  statusMessage?: string;
  /** Offered below the message. */
  onRetry?: () => void;
  onUserPress: (user: User) => void;
  /** What stands at the end of a row. */
  renderControl?: (user: User) => ReactElement | null;
}

/** A screen of people, to be searched by name. */
export function UserListScreen<User extends ListUser>({
  title,
  users,
  searchPlaceholder,
  onSearchChange,
  isLoading = false,
  statusMessage,
  onRetry,
  onUserPress,
  renderControl,
}: UserListScreenProps<User>) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const playerInset = useMiniPlayerContentInset();
  const [search, setSearch] = useState('');

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={title} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
      <View style={styles.search}>
        <SearchInput
          placeholder={searchPlaceholder}
          value={search}
          onChangeText={(text) => {
            setSearch(text);
            onSearchChange?.(text);
          }}
        />
      </View>
      {isLoading ? (
        <Loader fullScreen />
      ) : (
        <FlatList
          data={onSearchChange ? users : findUsers(users, search)}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.list, { paddingBottom: spacing.s7 + bottom + playerInset }]}
          ListEmptyComponent={
            users.length === 0 && statusMessage ? <Status message={statusMessage} onRetry={onRetry} /> : null
          }
          renderItem={({ item }) => (
            <UserRow user={item} onPress={() => onUserPress(item)} control={renderControl?.(item)} />
          )}
        />
      )}
    </View>
  );
}

export function findUsers<User extends ListUser>(users: readonly User[], search: string): readonly User[] {
  const sought = search.trim().toLowerCase();
  return users.filter(({ username, displayName }) =>
    [username, displayName].some((name) => name.toLowerCase().includes(sought)),
  );
}

interface UserRowProps {
  user: ListUser;
  onPress: () => void;
  control?: ReactElement | null;
}

/** The press area lies beside the control, so that each can be reached by itself. */
function UserRow({ user, onPress, control }: UserRowProps) {
  const { colors } = useTheme().theme;
  const { username, displayName, avatar, verified } = user;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={displayName || username}
        onPress={onPress}
        style={({ pressed }) => [styles.person, pressed && styles.pressed]}
      >
        <Picture source={avatar} style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]} />
        <View style={styles.names}>
          <View style={styles.username}>
            <Text variant="pSemiBold" numberOfLines={1} style={styles.shrinking}>
              {username}
            </Text>
            {verified && <VerifiedBadge />}
          </View>
          <Text color={colors.textSecondary} numberOfLines={1}>
            {displayName}
          </Text>
        </View>
      </Pressable>
      {control}
    </View>
  );
}

function Status({ message, onRetry }: { message: string; onRetry?: () => void }) {
  const t = useTranslation('Feed.loadError');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.status}>
      <Text align="center" color={colors.textSecondary}>
        {message}
      </Text>
      {onRetry && <Button title={t('retry')} variant="outline" size="sm" onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s2 },
  list: { paddingHorizontal: spacing.s4, paddingTop: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, minHeight: 72 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  pressed: { opacity: 0.7 },
  avatar: { width: 55, height: 55, borderRadius: radius.full },
  names: { flex: 1 },
  username: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  shrinking: { flexShrink: 1 },
  status: { alignItems: 'center', gap: spacing.s4, paddingVertical: spacing.s10 },
});
