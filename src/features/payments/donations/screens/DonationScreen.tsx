import { LinearGradient } from 'expo-linear-gradient';
import { useLocalSearchParams, useRouter } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getImageSource } from '#/core/images/imageSource';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { ABOVE_SUBMIT, useKeepNoticesAbove } from '#/design/noticePlace';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { useProfile } from '#/features/profiles/queries';
import { getSelectedArtist } from '#/features/profiles/selectedArtist';
import { PayeePending } from '../../components/PayeePending';
import { DonationAmountPicker } from '../components/DonationAmountPicker';
import { useDonation } from '../useDonation';

/** Where somebody gives an artist money, once. */
export function DonationScreen() {
  const t = useTranslation('Donation');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const paddingBottom = useRoomAtFoot() + spacing.s6;
  const { artist, profile } = useRecipient();
  const donation = useDonation(artist);
  useKeepNoticesAbove(ABOVE_SUBMIT);
  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);

  if (artist.artistProfileId && !artist.name) {
    return <PayeePending title={t('title')} profile={profile} onBack={goBack} />;
  }
  return (
    <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t('title')} onBack={goBack} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.body, { paddingBottom }]}
      >
        <View style={[styles.cover, { backgroundColor: colors.surfaceDisabled }]}>
          {artist.image && <Picture source={artist.image} style={StyleSheet.absoluteFill} />}
          <LinearGradient
            colors={[palette.transparent, palette.blackAlpha50]}
            style={StyleSheet.absoluteFill}
          />
          <Text variant="h1" color={palette.white100} role="heading" style={styles.name}>
            {artist.name}
          </Text>
        </View>
        <View style={styles.form}>
          <Text>{t('description')}</Text>
          <DonationAmountPicker
            selectedAmount={donation.preset}
            otherAmount={donation.typed}
            isLocked={donation.isSubmitting}
            onSelectAmount={donation.selectPreset}
            onOtherAmountChange={donation.type}
          />
          {donation.amountProblem && (
            <Announcement variant="infoText" color={palette.red200}>
              {t(donation.amountProblem)}
            </Announcement>
          )}
          <View style={styles.footer}>
            <Text variant="infoText" align="center" color={colors.textSecondary}>
              {t('disclaimer')}
            </Text>
            <Button
              size="lg"
              title={t('buttonText')}
              loading={donation.isSubmitting}
              onPress={donation.donate}
            />
          </View>
        </View>
      </ScrollView>
    </AboveKeyboard>
  );
}

/** The id in the address decides; what the screen before knew bridges the wait for name and picture. */
function useRecipient() {
  const artistProfileId = getRouteParam(useLocalSearchParams().id) || undefined;
  const known = getSelectedArtist(artistProfileId);
  const profile = useProfile(artistProfileId ?? null);
  const artist = {
    artistProfileId,
    artistUserId: profile.data?.userId || known?.userId || undefined,
    name: profile.data?.fullName || profile.data?.username || known?.name || '',
    image: getImageSource(profile.data?.profilePicture) ?? known?.avatar ?? null,
  };
  return { artist, profile };
}

const COVER_HEIGHT = 313;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flexGrow: 1 },
  cover: { height: COVER_HEIGHT, justifyContent: 'flex-end' },
  name: { paddingHorizontal: spacing.s6, paddingBottom: spacing.s4 },
  form: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s5,
  },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: spacing.s4, marginTop: spacing.s6 },
});
