/*
 * Provides the row of buttons under an artist's details, in one form for visitors and one for the
 * owner. Both forms take their state and handlers from the caller and keep none themselves. They
 * treat a missing handler differently: the visitor's buttons are passed no disabled state, while
 * the owner's are disabled by it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { IconButton } from '#/design/components/IconButton';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { DonationIcon } from '#/design/icons/DonationIcon';
import { fontSize, lineHeight, palette, spacing } from '#/design/tokens';

/** In the tour none of them does anything. */
export interface VisitorActions {
  onFollow?: () => void;
  onSubscribe?: () => void;
  onDonate?: () => void;
  onMessage?: () => void;
}

/**
 * The two flags are independent, and each changes only the title and the variant of its own
 * button. The same handler is called in both states, so the caller has to tell following from
 * unfollowing, and likewise for subscribing.
 */
interface VisitorActionsRowProps extends VisitorActions {
  isFollowing: boolean;
  isSubscribed: boolean;
}

export function VisitorActionsRow({
  isFollowing,
  isSubscribed,
  onFollow,
  onSubscribe,
  onDonate,
  onMessage,
}: VisitorActionsRowProps) {
  const t = useTranslation('Feed.artistProfile.actions');
  return (
    <View style={styles.row}>
      <Button
        title={t(isFollowing ? 'following' : 'follow')}
        variant={isFollowing ? 'secondary' : 'primary'}
        numberOfLines={1}
        adjustsFontSizeToFit
        onPress={onFollow}
        style={styles.wide}
        titleStyle={styles.title}
      />
      <Button
        title={t(isSubscribed ? 'subscribed' : 'subscribe')}
        variant={isSubscribed ? 'secondary' : 'tertiary'}
        numberOfLines={1}
        adjustsFontSizeToFit
        onPress={onSubscribe}
        style={styles.wide}
        titleStyle={styles.title}
      />
      <IconButton Icon={DonationIcon} label="Donate" look="round" circle={40} onPress={onDonate} />
      <IconButton Icon={CommentIcon} label="Chat" look="round" circle={40} onPress={onMessage} />
    </View>
  );
}

/**
 * Leaving out a handler keeps its button in the row but disables it, so the layout stays the same.
 */
interface OwnerActionsRowProps {
  onEditProfile?: () => void;
  onShareProfile?: () => void;
}

export function OwnerActionsRow({ onEditProfile, onShareProfile }: OwnerActionsRowProps) {
  const t = useTranslation('Feed.artistOwnerProfile.actions');
  return (
    <View style={styles.row}>
      <Button
        title={t('editProfile')}
        variant="secondary"
        size="sm"
        disabled={!onEditProfile}
        onPress={onEditProfile}
        style={styles.owner}
        titleStyle={styles.title}
      />
      <Button
        title={t('shareProfile')}
        variant="tertiary"
        size="sm"
        disabled={!onShareProfile}
        onPress={onShareProfile}
        style={[styles.owner, styles.share]}
        titleStyle={[styles.title, styles.shareTitle]}
      />
    </View>
  );
}

/**
 * A basis of 0 with equal growth gives the two wide buttons the same width, however long their
 * titles are, and the titles shrink to fit one line. The owner's buttons have a least width
 * instead: side by side they need at least 2 × 136 = 272 plus the gap, and in a narrower row the
 * second wraps. The share button takes its background and title colour from the palette, so they
 * stay a matching pair in every theme.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  wide: {
    flexGrow: 1,
    flexBasis: 0,
    minHeight: 40,
    paddingHorizontal: spacing.s1_5,
    paddingVertical: spacing.s1_5,
  },
  title: { fontSize: fontSize.md, lineHeight: lineHeight.md },
  owner: { minWidth: 136, minHeight: 32, paddingHorizontal: spacing.s3 },
  share: { backgroundColor: palette.white400 },
  shareTitle: { color: palette.black800 },
});
