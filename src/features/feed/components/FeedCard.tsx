import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';

interface FeedCardProps {
  post: FeedPost;
  /** As high as its content when absent. */
  height?: number;
  children: ReactNode;
}

/** The outline of every card: orange around what only subscribers see. */
export function FeedCard({ post, height, children }: FeedCardProps) {
  const { colors } = useTheme().theme;
  const isPremium = post.isExclusive || post.isPremiumLocked;
  return (
    <View
      style={[
        styles.card,
        {
          height,
          backgroundColor: colors.surface,
          borderColor: colors.outline,
        },
        isPremium && styles.premium,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: spacing.s4,
    borderRadius: radius.r7,
    borderWidth: stroke.s2,
    overflow: 'hidden',
  },
  premium: { borderWidth: stroke.s4, borderColor: palette.orange500 },
});
