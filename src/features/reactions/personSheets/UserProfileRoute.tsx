import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { UserProfileSheets } from './UserProfileSheets';

/** A fan at a glance, for who can only name a route. Its parameters may know no more than an id. */
export function UserProfileRoute() {
  const router = useRouter();
  const params = useLocalSearchParams();
  const [isOpen, setIsOpen] = useState(true);
  const profileId = getRouteParam(params.profileId);
  const name = getRouteParam(params.name) ?? '';
  const user = {
    id: profileId ?? getRouteParam(params.userId) ?? '',
    profileId,
    displayName: name,
    username: '',
    avatar: personPicture(getRouteParam(params.avatar)),
  };

  return (
    <View style={styles.screen}>
      <UserProfileSheets
        user={isOpen ? user : null}
        onClose={() => setIsOpen(false)}
        onClosed={() => navigateBackOrReplace(router, ROUTES.FEED)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
