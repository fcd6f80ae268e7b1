import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Input } from '#/design/components/Input';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ArtworkField } from './ArtworkField';
import { GenreField } from './GenreField';
import type { ReleaseForm, ReleaseNamespace } from './releaseForm';

interface ReleaseFieldsProps {
  namespace: ReleaseNamespace;
  form: ReleaseForm;
  change: (changes: Partial<ReleaseForm>) => void;
  artworkUri: string | null;
  artworkChoice: { open: () => void; isChoosing: boolean };
  /** What only this kind of release has, between genre and artwork. */
  children: ReactNode;
}

/** What there is to tell of a song and of an album alike. */
export function ReleaseFields({
  namespace,
  form,
  change,
  artworkUri,
  artworkChoice,
  children,
}: ReleaseFieldsProps) {
  const t = useTranslation(namespace);
  const { colors } = useTheme().theme;
  return (
    <>
      <Input
        label={t('trackTitleLabel')}
        placeholder={t('trackTitlePlaceholder')}
        value={form.title}
        onChangeText={(title) => change({ title })}
      />
      <View style={styles.artists}>
        <Input
          label={t('mainArtistLabel')}
          placeholder={t('mainArtistPlaceholder')}
          value={form.mainArtist}
          onChangeText={(mainArtist) => change({ mainArtist })}
        />
        <Text variant="infoText" color={colors.textSecondary}>
          {t('mainArtistTip')}
        </Text>
      </View>
      <GenreField namespace={namespace} genreId={form.genreId} onChange={(genreId) => change({ genreId })} />
      {children}
      <ArtworkField namespace={namespace} uri={artworkUri} choice={artworkChoice} />
    </>
  );
}

const styles = StyleSheet.create({ artists: { gap: spacing.s1 } });
