import { type ReactElement, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { findByText } from '#/core/search/findByText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { ListScreen, type ListScreenProps } from '#/features/tabs/ListScreen';
import { nameAndRest } from '#/platform/readAloud';
import type { ProfileSheetUser } from '../openPerson';

/** A person, who can be handed on to `navigateProfileByRole` as they are. */
export interface ListUser extends ProfileSheetUser {
  verified?: boolean;
  /** Whether the viewer follows them, as the list says it. */
  isFollowing?: boolean;
}

interface UserListScreenProps<User extends ListUser>
  extends Omit<ListScreenProps<User>, 'items' | 'renderItem' | 'search'> {
  users: readonly User[];
  /** Without it there is no field for searching. */
  searchPlaceholder?: string;
  /** In place of people, when none has the name that is looked for. There are words for it without this. */
  notFoundText?: string;
  /** For a list that is searched elsewhere. Otherwise it is searched by name right here. */
  onSearchChange?: (text: string) => void;
  /** Without it only the control can be pressed. */
  onUserPress?: (user: User) => void;
  /** What stands at the end of a row. */
  renderControl?: (user: User) => ReactElement | null;
}

/** A screen of people, to be searched by name. */
export function UserListScreen<User extends ListUser>({
  users,
  searchPlaceholder,
  onSearchChange,
  onUserPress,
  renderControl,
  emptyText,
  notFoundText,
  ...screen
}: UserListScreenProps<User>) {
  const t = useTranslation('Search');
  const [text, setText] = useState('');
  const search = (typed: string) => {
    setText(typed);
    onSearchChange?.(typed);
  };

  return (
    <ListScreen
      {...screen}
      items={
        onSearchChange
          ? users
          : findByText(users, text, ({ username, displayName }) => [username, displayName])
      }
      emptyText={users.length === 0 ? emptyText : (notFoundText ?? t('noResults'))}
      search={searchPlaceholder ? { placeholder: searchPlaceholder, text, onChange: search } : undefined}
      renderItem={(user) => (
        <UserRow
          user={user}
          onPress={onUserPress && (() => onUserPress(user))}
          control={renderControl?.(user)}
        />
      )}
    />
  );
}

interface UserRowProps {
  user: ListUser;
  onPress?: () => void;
  control?: ReactElement | null;
}

/** The press area lies beside the control, so that each can be reached by itself. */
function UserRow({ user, onPress, control }: UserRowProps) {
  const { colors } = useTheme().theme;
  const { username, displayName, avatar, verified } = user;
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole={onPress && 'button'}
        {...(onPress && nameAndRest(displayName || username, displayName && username))}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => [styles.person, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Picture source={avatar} style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]} />
        <View style={styles.names}>
          <View style={styles.username}>
            <Text variant="pSemiBold" maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.shrinking}>
              {username}
            </Text>
            {verified && <VerifiedBadge />}
          </View>
          <Text color={colors.textSecondary} maxFontSizeMultiplier={1.5} numberOfLines={1}>
            {displayName}
          </Text>
        </View>
      </Pressable>
      {control}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 72,
    paddingHorizontal: spacing.s4,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: 55, height: 55, borderRadius: radius.full },
  names: { flex: 1 },
  username: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  shrinking: { flexShrink: 1 },
});
