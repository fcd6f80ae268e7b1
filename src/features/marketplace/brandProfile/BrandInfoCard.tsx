/*
 * Draws the card at the head of a brand's page: picture, name, handle, kind of account, bio and
 * website. It keeps no state and loads nothing; the page hands it a ready `BrandInfo` and decides
 * through the optional callbacks which buttons there are. The owner's page passes `onEdit`, the
 * page for visitors `onMessage` where writing is possible.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { LinkIcon } from '#/design/icons/LinkIcon';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { getProfileWebsiteInfo } from '#/features/artistProfile/artistProfileView';
import { EditButton } from '#/features/profiles/components/EditButton';
import { ProfileSection } from '#/features/profiles/components/ProfileSection';
import { openWebAddress } from '#/platform/openWebAddress';
import type { BrandInfo } from './brandInfo';

interface BrandInfoCardProps {
  info: BrandInfo;
  /** Each button is there when it has something to do. */
  onEdit?: () => void;
  onMessage?: () => void;
}

/** Who the brand is. Every brand is verified before it gets here. */
export function BrandInfoCard({ info, onEdit, onMessage }: BrandInfoCardProps) {
  const t = useTranslation('BrandProfile');
  const { colors } = useTheme().theme;
  // Gives the text to show and the address to open separately. An empty address leaves the whole
  // link row out.
  const { websiteDisplay, websiteUrl } = getProfileWebsiteInfo(info.link);

  // The empty bio and website are left out altogether rather than drawn empty, because the card
  // puts a gap between its children and an empty one would double it. Large system fonts enlarge
  // the name, handle and account type by 1.3 at most, so that they still fit beside the 72-point
  // picture.
  return (
    <ProfileSection style={styles.card}>
      <View style={styles.row}>
        <Picture
          source={personPicture(info.avatar)}
          style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]}
        />
        <View style={styles.fill}>
          <View style={styles.name}>
            <Text variant="h5" maxFontSizeMultiplier={1.3} style={styles.shrinking}>
              {info.name}
            </Text>
            <VerifiedBadge />
          </View>
          <Text color={colors.textTertiary} maxFontSizeMultiplier={1.3} numberOfLines={1}>
            {info.handle}
          </Text>
          <Text
            variant="p2"
            maxFontSizeMultiplier={1.3}
            color={colors.textTertiary}
            style={styles.accountType}
          >
            {t('accountType')}
          </Text>
        </View>
        {onEdit && <EditButton onPress={onEdit} />}
        {onMessage && (
          <IconButton
            Icon={CommentIcon}
            label={t('message')}
            size={18}
            look="round"
            circle={40}
            onPress={onMessage}
          />
        )}
      </View>
      {info.bio !== '' && <Text>{info.bio}</Text>}
      {websiteUrl !== '' && (
        <Pressable
          role="link"
          accessibilityLabel={websiteDisplay}
          hitSlop={spacing.s2}
          onPress={() => openWebAddress(websiteUrl)}
          style={styles.website}
        >
          <LinkIcon width={14} height={14} color={colors.textPrimary} />
          <Text numberOfLines={1} style={styles.shrinking}>
            {websiteDisplay}
          </Text>
        </Pressable>
      )}
    </ProfileSection>
  );
}

/**
 * `fill` takes the width that the picture and buttons leave. Within it `shrinking` lets a long
 * name wrap instead of pushing the badge out, and lets a long address be cut off after its icon.
 * `alignSelf` keeps the link as wide as its content, so that a press on the empty room beside it
 * opens nothing.
 */
const styles = StyleSheet.create({
  card: { gap: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: 72, height: 72, borderRadius: radius.full },
  fill: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  shrinking: { flexShrink: 1 },
  accountType: { textTransform: 'capitalize' },
  website: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.s2 },
});
