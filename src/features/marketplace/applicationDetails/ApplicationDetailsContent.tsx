/*
 * Lays out the body of an application from top to bottom: the artist, the pitch applied for, the
 * answers given and the attachments. Everything comes from the one application object, and nothing
 * is fetched or changed here. Sections without content are left out together with their titles.
 * The pitch card picks its date and the label for it from the status, through DATE_LABELS.
 */
import { StyleSheet, View } from 'react-native';
import { formatApplicationDate } from '#/core/dates/deadlines';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { TranslationKey } from '#/core/texts/keys';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, radius, spacing } from '#/design/tokens';
import { ArtistCard } from '../applications/ArtistCard';
import type { PitchApplicationDetails } from '../applications/records';
import { formatPitchPrice } from '../pitches/mappers';
import { Attachments } from './Attachments';

/** Who applies, for what, and what they say. */
export function ApplicationDetailsContent({ application }: { application: PitchApplicationDetails }) {
  const t = useTranslation('BrandProfile.applicationDetails');
  const { questions, attachments } = application;
  // The comparisons with 0 matter: a bare length of 0 would be rendered as a number, and React
  // Native doesn't allow text outside a Text component. A question with an empty or missing answer
  // keeps its row and shows a dash.
  return (
    <>
      <ArtistCard artist={application} />
      <SectionTitle>{t('applicationFor')}</SectionTitle>
      <PitchCard application={application} />
      {questions && questions.length > 0 && (
        <>
          <SectionTitle>{t('details')}</SectionTitle>
          {questions.map(({ id, question, answer }) => (
            <AnswerField key={id} label={question} value={answer || '-'} />
          ))}
        </>
      )}
      {attachments && attachments.length > 0 && (
        <>
          <SectionTitle>{t('attachments')}</SectionTitle>
          <Attachments addresses={attachments} />
        </>
      )}
    </>
  );
}

/** What the date means that the card shows. */
const DATE_LABELS: Partial<Record<string, TranslationKey<'BrandProfile.applicationDetails'>>> = {
  invited: 'respondBy',
  shortlisted: 'updated',
  rejected: 'updated',
  declined: 'declined',
  confirmed: 'confirmed',
  completed: 'completed',
  closed: 'campaignEnded',
  ended: 'campaignEnded',
};

/**
 * Shows one date line whose label depends on the status. For example, 'completed' gives the label
 * 'completed', while 'submitted' has no entry in DATE_LABELS and falls back to 'applied'.
 */
function PitchCard({ application }: { application: PitchApplicationDetails }) {
  const t = useTranslation('BrandProfile.applicationDetails');
  const { colors } = useTheme().theme;
  const { brandName, pitchName, pitchImage, honorarium, honorariumAmount, honorariumCurrency, status } =
    application;
  // An application that carries no time of change is dated by when it was submitted.
  const changedAt = application.updatedAt ?? application.submittedAt;
  // Only an invitation with a deadline shows a date that lies ahead of the artist's answer. An
  // application that is 'confirmed' shows the time of its last change, even if its deadline is
  // still filled in.
  const date = (status === 'invited' && application.invitationDeadline) || changedAt;
  // Without a usable image the grey box behind it remains at its fixed size, so the texts beside
  // it don't shift. For the price, a ready honorarium text wins, and an empty one falls through to
  // the formatted amount and currency.
  const cover = getImageSource(pitchImage);
  return (
    <View style={[styles.card, { backgroundColor: colors.raised }]}>
      <View style={[styles.cover, { backgroundColor: colors.surfaceDisabled }]}>
        {cover && <FillingPicture source={cover} />}
      </View>
      <View style={styles.texts}>
        <Text variant="p2" numberOfLines={1} color={colors.textTertiary}>
          {brandName}
        </Text>
        <Text numberOfLines={2} style={styles.strong}>
          {pitchName}
        </Text>
        <Text style={styles.strong}>
          {honorarium || formatPitchPrice(honorariumAmount, honorariumCurrency)}
        </Text>
        <Text variant="p2" color={colors.textTertiary}>
          {`${t(DATE_LABELS[status] ?? 'applied')}: ${formatApplicationDate(date)}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * The heading role lets screen readers announce these titles and jump between them.
 */
function SectionTitle({ children }: { children: string }) {
  return (
    <Text role="heading" style={styles.section}>
      {children}
    </Text>
  );
}

/**
 * Puts the question above a box with the answer. The box has a minimum height, so a lone dash
 * takes as much room as a short answer, and longer ones make it grow.
 */
function AnswerField({ label, value }: { label: string; value: string }) {
  const { colors } = useTheme().theme;
  return (
    <View style={styles.answer}>
      <Text variant="p2SemiBold">{label}</Text>
      <View style={[styles.box, { backgroundColor: colors.inputBackground }]}>
        <Text>{value}</Text>
      </View>
    </View>
  );
}

/**
 * The cover clips its picture, as the rounded corners would otherwise be covered by it. The texts
 * take the width that is left, which makes long names wrap or get cut off inside the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.r6,
  },
  cover: { width: 96, height: 112, borderRadius: radius.r4, overflow: 'hidden' },
  texts: { flex: 1, gap: spacing.s0 },
  strong: { fontFamily: fontFamily.semiBold },
  section: { marginTop: spacing.s1, fontFamily: fontFamily.semiBold },
  answer: { gap: spacing.s2 },
  box: { minHeight: 56, justifyContent: 'center', padding: spacing.s3, borderRadius: radius.r6 },
});
