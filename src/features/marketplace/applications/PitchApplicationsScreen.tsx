/*
 * A full-screen frame around `ApplicationList`: it reads the pitch from the route, adds a header
 * and leaves the loading and filtering to the list.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ApplicationList } from './ApplicationList';

/** What artists have sent in for one pitch of the viewer's brand. */
export function PitchApplicationsScreen() {
  const t = useTranslation('BrandProfile');
  const router = useRouter();
  const { page } = useTheme().theme.colors;
  // Added to the list's content and not to the screen, so rows scroll through this space and the
  // last one can still be moved clear of the foot.
  const paddingBottom = useRoomAtFoot() + spacing.s6;
  // This is what narrows the list: without a pitch id, `ApplicationList` covers all pitches of the
  // brand.
  const pitchId = getRouteParam(useLocalSearchParams().pitchId);

  return (
    <View style={[styles.screen, { backgroundColor: page }]}>
      <ScreenHeader
        title={t('tabs.applications')}
        onBack={() => navigateBackOrReplace(router, ROUTES.FEED)}
      />
      <ApplicationList pitchId={pitchId} paddingTop={spacing.s3} paddingBottom={paddingBottom} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
