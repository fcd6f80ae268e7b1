import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { artistPicture } from '#/core/images/artistPicture';
import { IconButton } from '#/design/components/IconButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import type { Peer } from './usePeer';

interface HeaderProps {
  peer: Peer;
  /** When they were there last. */
  activeStatus: string;
  onBack: () => void;
  /** Also a press on who it is. */
  onOptionsPress: () => void;
}

export function Header({ peer, activeStatus, onBack, onOptionsPress }: HeaderProps) {
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top + spacing.s2, borderColor: colors.line }]}>
      <IconButton Icon={ChevronLeft} label="Back" size={22} onPress={onBack} />
      <Pressable
        accessibilityRole="button"
        {...nameAndRest(peer.name, activeStatus)}
        onPress={onOptionsPress}
        style={({ pressed }) => [styles.peer, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <Picture source={artistPicture(peer.avatar)} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.name}>
            <Text variant="pSemiBold" role="heading" numberOfLines={1} style={styles.nameText}>
              {peer.name}
            </Text>
            {peer.isVerified && <VerifiedBadge />}
          </View>
          <Text variant="p2" color={colors.textSecondary} numberOfLines={1}>
            {activeStatus}
          </Text>
        </View>
      </Pressable>
      <IconButton Icon={ThreeDotsIcon} label="Options" onPress={onOptionsPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s2,
    borderBottomWidth: stroke.s2,
  },
  peer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: 36, height: 36, borderRadius: radius.full },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  nameText: { flexShrink: 1 },
});
