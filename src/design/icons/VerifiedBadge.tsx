import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { VerifyIcon } from './VerifyIcon';

/** Stands after the name of a verified account. */
export function VerifiedBadge() {
  const t = useTranslation('FollowArtist');
  return (
    <VerifyIcon
      width={16}
      height={16}
      accessibilityLabel={t('accessibility.verified')}
      style={styles.besideLongNames}
    />
  );
}

const styles = StyleSheet.create({
  // A browser would squeeze it.
  besideLongNames: { flexShrink: 0 },
});
