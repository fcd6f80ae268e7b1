import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { GenericModal } from '#/design/components/GenericModal';
import { Input } from '#/design/components/Input';
import { SentBefore } from '#/design/components/SentBefore';
import { Text } from '#/design/components/Text';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { useProfilePhotoChoice } from '#/features/media/photos/ProfilePhotoChoice';
import { WrongAccountInStep } from '../../signUp/WrongAccount';
import { SetupStep } from '../SetupStep';
import { SetupPhoto } from './SetupPhoto';
import { ARTIST_BIO_MAX_LENGTH, useArtistProfileSetup } from './useArtistProfileSetup';

/** What fans see of an artist, and artists of a brand. */
export function ArtistProfileSetupScreen() {
  const t = useTranslation('ArtistProfileSetup');
  const tEditProfile = useTranslation('EditProfile');
  const { colors } = useTheme().theme;
  const router = useRouter();
  const form = useArtistProfileSetup();
  const photoChoice = useProfilePhotoChoice({ onChange: form.setPhoto, onFailure: form.showError });
  // The button follows the fields: on most phones, a notice has its place below it.
  useKeepNoticesAbove(spacing.s10);

  return (
    <View style={styles.screen}>
      <SetupStep
        title={t('headerTitle')}
        onBack={() => navigateBackOrReplace(router, ROUTES.ONBOARDING_GENRES)}
        heading={form.isBrand ? t('brand.title') : t('title')}
        description={form.isBrand ? t('brand.description') : t('description')}
      >
        <SentBefore when={form.isFromBefore} />
        <View style={[styles.fields, form.isSaving && styles.locked]}>
          <SetupPhoto photo={form.photo} isLocked={form.isSaving} choice={photoChoice} />
          <View>
            <Input
              accessibilityLabel={t('bioPlaceholder')}
              placeholder={t('bioPlaceholder')}
              value={form.bio}
              onChangeText={form.setBio}
              maxLength={ARTIST_BIO_MAX_LENGTH}
              editable={!form.isSaving}
              multiline
              style={styles.bio}
            />
            <Text variant="infoText" align="right" color={colors.textTertiary}>
              {`${form.bio.length}/${ARTIST_BIO_MAX_LENGTH}`}
            </Text>
          </View>
          <Input
            accessibilityLabel={t('linkPlaceholder')}
            placeholder={t('linkPlaceholder')}
            value={form.link}
            onChangeText={form.setLink}
            editable={!form.isSaving}
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
          />
        </View>
        <Button
          size="lg"
          title={t('actions.next')}
          loading={form.isSaving || photoChoice.isChoosing}
          onPress={form.handleNext}
        />
        <WrongAccountInStep />
      </SetupStep>
      <GenericModal
        visible={form.errorMessage !== ''}
        title={tEditProfile('errorTitle')}
        message={form.errorMessage}
        confirmText={tEditProfile('ok')}
        confirmColor={palette.orange500}
        onConfirm={form.dismissError}
        onClose={form.dismissError}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  fields: { gap: spacing.s4 },
  locked: { opacity: 0.6, pointerEvents: 'none' },
  bio: { minHeight: 140, textAlignVertical: 'top' },
});
