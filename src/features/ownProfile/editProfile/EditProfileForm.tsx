import { StyleSheet, View } from 'react-native';
import { showFailure } from '#/core/notices/noticeStore';
import { isBrandUser } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { FormScrollView } from '#/design/components/FormScrollView';
import { GenericModal } from '#/design/components/GenericModal';
import { Input } from '#/design/components/Input';
import { LocationPicker } from '#/design/components/LocationPicker';
import { SentBefore } from '#/design/components/SentBefore';
import { Text } from '#/design/components/Text';
import { ABOVE_SUBMIT, useKeepNoticesAbove } from '#/design/noticePlace';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { useProfilePhotoChoice } from '#/features/media/photos/ProfilePhotoChoice';
import type { UserProfile } from '#/features/profiles/records';
import { EditedGenres } from './EditedGenres';
import { EditedPhoto } from './EditedPhoto';
import { BIO_MAX_LENGTH } from './profileForm';
import { useEditProfileForm } from './useEditProfileForm';

interface EditProfileFormProps {
  profile: UserProfile;
  onSaved: () => void;
}

export function EditProfileForm({ profile, onSaved }: EditProfileFormProps) {
  const t = useTranslation('EditProfile');
  const tProfile = useTranslation('Profile');
  const { colors } = useTheme().theme;
  const { user } = useSession();
  const paddingBottom = useRoomAtFoot() + spacing.s6;
  useKeepNoticesAbove(ABOVE_SUBMIT);
  const form = useEditProfileForm(profile);
  const bio = form.field('bio');
  const photoChoice = useProfilePhotoChoice({
    onChange: form.setPhoto,
    onTooLarge: showFailure,
    onFailure: form.showError,
  });

  return (
    <AboveKeyboard style={styles.screen}>
      <FormScrollView contentContainerStyle={[styles.form, { paddingBottom }]}>
        <SentBefore when={form.isFromBefore} />
        {/* What is typed while the form is being saved would be lost. */}
        <View style={[styles.fields, form.isSaving && styles.locked]}>
          <EditedPhoto
            saved={profile.profilePicture}
            photo={form.photo}
            isLocked={form.isSaving}
            choice={photoChoice}
          />
          <Input
            {...form.field('username')}
            label={t('username')}
            placeholder={tProfile('defaults.handle').slice(1)}
            autoCapitalize="none"
            autoCorrect={false}
          />
          <Input
            {...form.field('displayName')}
            label={isBrandUser(user?.role) ? t('brandName') : t('displayName')}
          />
          <Input
            label={t('email')}
            value={profile.email || user?.email || ''}
            editable={false}
            containerStyle={styles.fixed}
          />
          <View style={styles.place}>
            <Text variant="p2" color={colors.textSecondary}>
              {t('location')}
            </Text>
            <LocationPicker
              {...form.placeField}
              placeholder={t('locationPlaceholder')}
              showError={form.locationError !== undefined}
            />
            {form.locationError && (
              <Announcement variant="infoText" color={colors.error}>
                {form.locationError}
              </Announcement>
            )}
          </View>
          {form.hasPublicPage && (
            <>
              <View>
                <Input
                  {...bio}
                  label={t('bio')}
                  placeholder={t('bioPlaceholder')}
                  multiline
                  maxLength={BIO_MAX_LENGTH}
                  style={styles.bio}
                />
                <Text variant="infoText" align="right" color={colors.textTertiary}>
                  {`${bio.value.length}/${BIO_MAX_LENGTH}`}
                </Text>
              </View>
              <Input
                {...form.field('link')}
                label={t('link')}
                placeholder={t('linkPlaceholder')}
                keyboardType="url"
                autoCapitalize="none"
                autoCorrect={false}
              />
              <EditedGenres names={form.genres.names} onEdit={form.genres.choose} />
            </>
          )}
        </View>
        <Button
          size="lg"
          title={t('save')}
          loading={form.isSaving || photoChoice.isChoosing}
          onPress={() => void form.save()}
          style={!form.hasChanges && styles.fixed}
        />
      </FormScrollView>
      <GenericModal
        visible={form.errorMessage !== ''}
        title={t('errorTitle')}
        message={form.errorMessage}
        confirmText={t('ok')}
        onConfirm={form.dismissError}
        onClose={form.dismissError}
      />
      <GenericModal
        visible={form.hasSaved}
        title={t('successTitle')}
        message={t('successMessage')}
        confirmText={t('ok')}
        confirmColor={palette.orange500}
        onConfirm={onSaved}
        onClose={onSaved}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  // The suggested places hang out over the button below.
  fields: { gap: spacing.s4, zIndex: 1 },
  locked: { opacity: 0.6, pointerEvents: 'none' },
  fixed: { opacity: 0.6 },
  place: { gap: spacing.s1, zIndex: 1 },
  bio: { minHeight: 140, textAlignVertical: 'top' },
});
