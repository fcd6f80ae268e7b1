import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostType } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { isArtistOrBrandRole, isArtistRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { ProfileActions } from '#/features/accounts/accountActions/ProfileActions';
import { ContentSheets, CREATABLE_TYPES } from '#/features/creation/ContentSheets';
import { Profile } from '#/features/ownProfile/Profile';
import { useProfile } from '#/features/profiles/queries';

/** Each kind of account has a page of its own. */
export function OwnProfileTab() {
  const { user } = useSession();
  const { data: profile } = useProfile();
  return isArtistOrBrandRole(user?.role || profile?.category) ? <ProfileToCome /> : <Profile />;
}

/** For artists and brands, until their pages are built. */
function ProfileToCome() {
  const t = useTranslation('Profile');
  const router = useRouter();
  const { user } = useSession();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.toCome, { paddingTop: top + spacing.s4 }]}>
      <Text variant="h3" role="heading">
        {t('title')}
      </Text>
      <Button title={t('actions.edit')} variant="tertiary" onPress={() => router.push(ROUTES.EDIT_PROFILE)} />
      <Button title={t('actions.settings')} variant="tertiary" onPress={() => router.push(ROUTES.SETTINGS)} />
      <ProfileActions />
      {isArtistRole(user?.role) && <Publishing />}
    </View>
  );
}

function Publishing() {
  const t = useTranslation('Feed.artistOwnerProfile.createMenu');
  const [creating, setCreating] = useState<PostType | null>(null);
  return (
    <>
      {CREATABLE_TYPES.map((type) => (
        <Button key={type} title={t(type)} onPress={() => setCreating(type)} />
      ))}
      <ContentSheets creating={creating} onClose={() => setCreating(null)} />
    </>
  );
}

const styles = StyleSheet.create({ toCome: { flex: 1, paddingHorizontal: spacing.s4, gap: spacing.s4 } });
