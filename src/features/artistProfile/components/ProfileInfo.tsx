/*
 * Shows an artist's biography and a link to their website, each only when it is there. The link
 * displays one text and opens another: websiteDisplay is what is read, websiteUrl is what goes to
 * openWebAddress.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '#/design/components/Text';
import { LinkIcon } from '#/design/icons/LinkIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, fontSize, lineHeight, spacing } from '#/design/tokens';
import { openWebAddress } from '#/platform/openWebAddress';
import type { ArtistProfileView } from '../artistProfileView';

interface ProfileInfoProps extends Pick<ArtistProfileView, 'bio' | 'websiteUrl' | 'websiteDisplay'> {
  /** On one's own page. */
  compact: boolean;
}

export function ProfileInfo({ bio, websiteUrl, websiteDisplay, compact }: ProfileInfoProps) {
  const { textPrimary } = useTheme().theme.colors;
  // With neither part there is no empty box left for a parent's spacing to act on. The theme hook
  // stays above this return so that it runs on every render.
  if (!bio && !websiteUrl) return null;
  return (
    <View style={styles.info}>
      {bio !== '' && <Text style={!compact && styles.large}>{bio}</Text>}
      {websiteUrl !== '' && (
        <Pressable
          role="link"
          hitSlop={spacing.s2}
          onPress={() => openWebAddress(websiteUrl)}
          style={styles.website}
        >
          <LinkIcon width={20} height={20} color={textPrimary} />
          <Text numberOfLines={1} style={styles.address}>
            {websiteDisplay}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Aligning the link to the start keeps its pressable area as wide as its content. The maximum
 * width and the shrinking text make a long address end within the row.
 */
const styles = StyleSheet.create({
  info: { gap: spacing.s3 },
  large: { fontSize: fontSize.lg, lineHeight: lineHeight.lg },
  website: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.s2,
    maxWidth: '100%',
  },
  address: { flexShrink: 1, fontFamily: fontFamily.semiBold },
});
