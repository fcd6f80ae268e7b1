import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostType } from '#/core/constants/postTypes';
import { getBottomTabBarHeight } from '#/core/navigation/bottomNav';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useMiniPlayerContentInset } from '#/design/miniPlayerInset';
import { spacing } from '#/design/tokens';
import { ProfileActions } from '#/features/accounts/accountActions/ProfileActions';
import { ContentSheets, CREATABLE_TYPES } from '#/features/creation/ContentSheets';
import { OwnerBrandProfile } from '#/features/marketplace/brandProfile/OwnerBrandProfile';
import { Profile } from '#/features/ownProfile/Profile';
import { useAccountKind } from '#/features/profiles/useAccountKind';

/** Each kind of account has a page of its own. */
export function OwnProfileTab() {
  const { bottom } = useSafeAreaInsets();
  const bottomInset = getBottomTabBarHeight(bottom) + useMiniPlayerContentInset();
  const kind = useAccountKind();
  switch (kind) {
    case 'fan':
      return <Profile />;
    case 'brand':
      return <OwnerBrandProfile bottomInset={bottomInset} />;
    case 'artist':
      return <ProfileToCome />;
  }
}

/** For artists, until their page is built. */
function ProfileToCome() {
  const t = useTranslation('Profile');
  const router = useRouter();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.toCome, { paddingTop: top + spacing.s4 }]}>
      <Text variant="h3" role="heading">
        {t('title')}
      </Text>
      <Button title={t('actions.edit')} variant="tertiary" onPress={() => router.push(ROUTES.EDIT_PROFILE)} />
      <Button title={t('actions.settings')} variant="tertiary" onPress={() => router.push(ROUTES.SETTINGS)} />
      <ProfileActions />
      <Publishing />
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
