import { BlurTargetView } from 'expo-blur';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getTimeLeft } from '#/core/dates/timeLeft';
import { useCountdown } from '#/core/dates/useCountdown';
import { FillingPicture } from '#/design/components/FillingPicture';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { GlassSurface } from '#/design/glass/GlassSurface';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useRepeatedPressGuard } from '#/design/repeatedPress';
import { fontFamily, PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { TimerBadge } from '#/features/competitions/components/TimerBadge';
import { nameAndRest } from '#/platform/readAloud';
import { getPledgeProgressWidth, type PledgeCardItem } from '../mappers';

interface PledgeCardProps {
  item: PledgeCardItem;
  onPress: (item: PledgeCardItem) => void;
  /** Without it there is no button for a menu. */
  onActionsPress?: (item: PledgeCardItem) => void;
  /** As wide as its parent when left out. */
  width?: number;
}

// The few words on it are English in both languages.
export function PledgeCard({ item, onPress, onActionsPress, width }: PledgeCardProps) {
  const picture = useRef<View>(null);
  const acceptPress = useRepeatedPressGuard();
  const countdown = useCountdown(() => getTimeLeft(item.endDate));
  const ofGoal = ` of ${item.goal} pledged`;
  return (
    <View style={[styles.card, { width }]}>
      <Pressable
        accessibilityRole="button"
        {...nameAndRest(`View ${item.title}`, item.handle, item.pledged + ofGoal, countdown.timeLeft)}
        onPress={() => acceptPress() && onPress(item)}
        style={({ pressed }) => [styles.press, pressed && { opacity: PRESSED_OPACITY }]}
      >
        <BlurTargetView ref={picture} style={StyleSheet.absoluteFill}>
          <FillingPicture source={item.image} />
          <View style={styles.veil} />
        </BlurTargetView>
        <TimerBadge {...countdown} isOverPicture />
        <GlassSurface
          variant="media"
          borderRadius={radius.r5}
          blurTarget={picture}
          blurContentKey={item.id}
          contentStyle={styles.panel}
        >
          <Text color={palette.white100} numberOfLines={1} style={styles.title}>
            {item.title}
          </Text>
          <Text variant="p2" color={palette.whiteAlpha82} numberOfLines={1}>
            {item.handle}
          </Text>
          <Text variant="p2" color={palette.whiteAlpha82} style={styles.status}>
            <Text variant="p2SemiBold" color={palette.white100} style={styles.status}>
              {item.pledged}
            </Text>
            {ofGoal}
          </Text>
          <ProgressBar progress={item.progress} hasEnded={countdown.ended} />
        </GlassSurface>
      </Pressable>
      {onActionsPress && (
        <IconButton
          Icon={ThreeDotsIcon}
          label="Actions"
          size={18}
          look="onPicture"
          circle={32}
          style={styles.actions}
          onPress={() => onActionsPress(item)}
        />
      )}
    </View>
  );
}

function ProgressBar({ progress, hasEnded }: { progress: number; hasEnded: boolean }) {
  const width = getPledgeProgressWidth(progress);
  const backgroundColor = hasEnded ? palette.whiteAlpha50 : palette.orange500;
  return (
    <View style={styles.track}>
      <View style={[styles.reached, { width, backgroundColor }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Higher for people who read large text.
  card: { minHeight: 220, borderRadius: radius.r6, overflow: 'hidden', backgroundColor: palette.black800 },
  press: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.s3, padding: spacing.s3 },
  veil: { position: 'absolute', inset: 0, backgroundColor: palette.blackAlpha10 },
  // Glass alone leaves the words unreadable over a bright picture.
  panel: { gap: spacing.s0, padding: spacing.s3, backgroundColor: palette.blackAlpha50 },
  title: { fontSize: 15, fontFamily: fontFamily.bold },
  status: { fontSize: 13 },
  track: {
    height: 4,
    marginTop: spacing.s1,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: palette.whiteAlpha22,
  },
  reached: { height: 4, borderRadius: 2 },
  // Beside the card's own button, not in it: each can be reached by itself.
  actions: { position: 'absolute', top: spacing.s3, right: spacing.s3 },
});
