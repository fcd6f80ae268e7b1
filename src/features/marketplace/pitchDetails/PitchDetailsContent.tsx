/*
 * Lays out what a pitch says: cover and brand picture, title, tag, price and deadline, the
 * standing if there is one, and the description. PitchDetailsContent only draws what it is given,
 * and the caller puts its own parts in through action and children. BookmarkButton and
 * ApplicationsCard aren't drawn by it but exported for placing elsewhere; both leave their state
 * and presses to their props.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatDeadlineDate } from '#/core/dates/deadlines';
import { getImageSource } from '#/core/images/imageSource';
import { personPicture } from '#/core/images/personPicture';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { BookmarkIcon } from '#/design/icons/BookmarkIcon';
import { CalendarIcon } from '#/design/icons/CalendarIcon';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { CoinsIcon } from '#/design/icons/CoinsIcon';
import { DocumentPencilIcon } from '#/design/icons/DocumentPencilIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, palette, radius, spacing, stroke } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import { StatusBadge } from '../components/StatusBadge';
import { formatPitchPrice } from '../pitches/mappers';
import type { MarketplacePitch } from '../pitches/records';
import type { Standing } from './pitchPage';

interface PitchDetailsContentProps {
  pitch: MarketplacePitch;
  /**
   * Null leaves out the whole status block, badge and date alike.
   */
  standing: Standing | null;
  /** Beside the brand's name. */
  action?: ReactNode;
  /** Between what the pitch is and what it says about itself. */
  children?: ReactNode;
}

export function PitchDetailsContent({ pitch, standing, action, children }: PitchDetailsContentProps) {
  const t = useTranslation('Marketplace.details');
  const { colors } = useTheme().theme;
  const { brand, title, tag, honorarium, endAt, description } = pitch;
  // With appliedAt this is "Applied:" and that date, otherwise the bare date of updatedAt. The
  // empty string given there for a missing date is falsy, so the badge then stands without a line
  // below it. sinceWhen is a const declared further down, which is set by the time a render calls
  // it.
  const since = standing && sinceWhen(standing);
  return (
    <>
      <Hero cover={pitch.imageUrl} brandImage={pitch.brandImageUrl} />
      <View style={styles.content}>
        <View style={styles.row}>
          <Text numberOfLines={1} color={colors.textSecondary} style={styles.fill}>
            {brand}
          </Text>
          {action}
        </View>
        <Text variant="h3" role="heading">
          {title}
        </Text>
        <View style={styles.tag}>
          <Text variant="link" color={palette.orange500}>
            {tag}
          </Text>
        </View>
        <View style={[styles.facts, { borderBottomColor: colors.line }]}>
          {honorarium && (
            <Fact
              Icon={CoinsIcon}
              value={formatPitchPrice(honorarium.amount, honorarium.currency)}
              label={t('honorarium')}
              style={styles.beforeLine}
            />
          )}
          <Fact
            Icon={CalendarIcon}
            value={formatDeadlineDate(endAt)}
            label={t('deadline')}
            style={[styles.afterLine, { borderColor: colors.line }]}
          />
        </View>
        {standing && (
          <View style={styles.status}>
            <StatusBadge status={standing.status} />
            {since && (
              <Text variant="p2" color={colors.textSecondary}>
                {since}
              </Text>
            )}
          </View>
        )}
        {children}
        <Text variant="h5" role="heading">
          {t('description')}
        </Text>
        <Text>{description}</Text>
      </View>
    </>
  );
}

/** "Applied:" is English in both languages. */
const sinceWhen = ({ appliedAt, updatedAt }: Standing) =>
  appliedAt ? `Applied: ${formatDeadlineDate(appliedAt)}` : formatDeadlineDate(updatedAt, '');

interface HeroProps {
  cover: string;
  brandImage?: string;
}

/**
 * The brand's picture starts 104 down and is 100 high, so it ends at 204: 23 below the cover's
 * 181, and still within the hero's 210. Changing one of these numbers means checking the others.
 * Its border has the colour of the page, which makes it look cut out of the cover.
 */
function Hero({ cover, brandImage }: HeroProps) {
  const { colors } = useTheme().theme;
  // Without a cover the shipped picture takes its place and is shown whole, with contain; a real
  // cover is cropped to fill the area.
  const source = getImageSource(cover);
  return (
    <View style={styles.hero}>
      <View style={[styles.cover, { backgroundColor: colors.faint }]}>
        <FillingPicture
          source={source ?? SHIPPED_PICTURES.noProfilePicture}
          contentFit={source ? 'cover' : 'contain'}
        />
      </View>
      <Picture
        source={personPicture(brandImage)}
        style={[styles.brand, { backgroundColor: colors.surfaceDisabled, borderColor: colors.page }]}
      />
    </View>
  );
}

interface FactProps {
  Icon: IconComponent;
  value: string;
  label: string;
  /**
   * Carries the margins that make room for the line between two facts; Fact itself knows nothing
   * of its neighbour.
   */
  style: StyleProp<ViewStyle>;
}

/**
 * Both the fact and its texts may shrink, so a long value wraps beside the icon instead of running
 * out of the row.
 */
function Fact({ Icon, value, label, style }: FactProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.fact, style]}>
      <Icon width={20} height={20} color={colors.textPrimary} />
      <View style={styles.factTexts}>
        <Text style={styles.strong}>{value}</Text>
        <Text variant="p2" color={colors.textSecondary}>
          {label}
        </Text>
      </View>
    </View>
  );
}

interface BookmarkButtonProps {
  isBookmarked: boolean;
  onToggle: () => void;
}

/**
 * The look changes only once the caller passes a new isBookmarked. The label names what a press
 * will do, so it is unbookmark while the bookmark is set.
 */
export function BookmarkButton({ isBookmarked, onToggle }: BookmarkButtonProps) {
  const t = useTranslation('Marketplace');
  return (
    <IconButton
      Icon={BookmarkIcon}
      label={t(isBookmarked ? 'unbookmark' : 'bookmark')}
      size={19}
      isOn={isBookmarked}
      onPress={onToggle}
    />
  );
}

interface ApplicationsCardProps {
  pitch: MarketplacePitch;
  /**
   * Puts a Loader where the arrow was, and is passed on as aria-busy for those who can't see it.
   */
  isBusy: boolean;
  onPress: () => void;
}

/** Its counts are English in both languages. */
export function ApplicationsCard({ pitch, isBusy, onPress }: ApplicationsCardProps) {
  const { colors } = useTheme().theme;
  // The defaults cover undefined counts, so a pitch without them reads "0 applications" and "0
  // shortlisted".
  const { applicationCount: count = 0, shortlistedApplicationCount: shortlistedCount = 0 } = pitch;
  // Used twice, as the visible second line and for nameAndRest, so the two can't differ.
  const shortlisted = `${shortlistedCount} shortlisted`;
  return (
    <Pressable
      accessibilityRole="button"
      {...nameAndRest(`${count} applications`, shortlisted)}
      aria-busy={isBusy}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { borderColor: colors.line },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <View style={[styles.cardIcon, { backgroundColor: colors.control }]}>
        <DocumentPencilIcon width={20} height={20} color={colors.textPrimary} />
      </View>
      <View style={styles.fill}>
        <Text style={styles.strong}>{`${count} ${count === 1 ? 'application' : 'applications'}`}</Text>
        <Text variant="p2" color={colors.textSecondary}>
          {shortlisted}
        </Text>
      </View>
      {isBusy ? (
        <Loader size="small" color={colors.textPrimary} />
      ) : (
        <ChevronRight width={20} height={20} color={colors.textPrimary} />
      )}
    </Pressable>
  );
}

/**
 * The line between the facts is the left border of afterLine. beforeLine leaves 2 * s3 + s2 on its
 * right and afterLine moves back by s3 + s2, so s3 remains before the line, and s3 of padding
 * follows it. When the deadline begins a row, wrapped or without an honorarium, the same negative
 * margin puts the line left of the row, where the hidden overflow of facts cuts it off. Its
 * content then starts at -(s3 + s2) + s2 + s3 = 0, flush with the rest. These margins and the
 * padding have to change together.
 */
const styles = StyleSheet.create({
  hero: { height: 210 },
  cover: { height: 181, overflow: 'hidden' },
  brand: {
    position: 'absolute',
    left: spacing.s4,
    top: 104,
    width: 100,
    height: 100,
    borderRadius: radius.full,
    borderWidth: stroke.s4,
  },
  content: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  fill: { flex: 1 },
  strong: { fontFamily: fontFamily.semiBold },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.s2_5,
    paddingVertical: spacing.s0,
    borderRadius: radius.full,
    backgroundColor: palette.orangeAlpha10,
  },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spacing.s3,
    overflow: 'hidden',
    paddingVertical: spacing.s3,
    borderBottomWidth: stroke.s2,
  },
  fact: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  factTexts: { flexShrink: 1 },
  beforeLine: { marginRight: 2 * spacing.s3 + stroke.s2 },
  // Where the text is large it begins a row of its own, and the line lies outside.
  afterLine: {
    marginLeft: -spacing.s3 - stroke.s2,
    paddingLeft: spacing.s3,
    borderLeftWidth: stroke.s2,
  },
  status: { alignItems: 'flex-start', gap: spacing.s1 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderWidth: stroke.s2,
    borderRadius: radius.r6,
  },
  cardIcon: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
