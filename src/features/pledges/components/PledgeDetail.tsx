import { LinearGradient } from 'expo-linear-gradient';
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { getTimeLeft } from '#/core/dates/timeLeft';
import { useCountdown } from '#/core/dates/useCountdown';
import { personPicture } from '#/core/images/personPicture';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { TimerBadge } from '#/features/competitions/components/TimerBadge';
import type { ProfileSheetUser } from '#/features/people/openPerson';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';
import { getPledgeProgressWidth, mapPledgeDetailToUI } from '../mappers';
import { usePledgeContributors } from '../queries';
import type { Pledge } from '../records';
import { ContributeButton } from './ContributeButton';
import { ContributorSummary } from './ContributorSummary';

interface PledgeDetailProps {
  pledge: Pledge;
  isOwn: boolean;
  canContribute: boolean;
}

export function PledgeDetail({ pledge, isOwn, canContribute }: PledgeDetailProps) {
  const t = useTranslation('PledgeDetail');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s6;
  const { data: contributors = [] } = usePledgeContributors(pledge.id);
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);

  const item = mapPledgeDetailToUI(pledge);
  const countdown = useCountdown(() => getTimeLeft(item.endDate));
  const { id, fanProfileId, fanUsername, description } = pledge;
  const fan = personPicture(pledge.fanPicture);
  const showFan = () =>
    setPerson({
      id: fanProfileId,
      profileId: fanProfileId,
      username: fanUsername,
      displayName: fanUsername,
      avatar: fan,
    });

  return (
    <>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom }}
      >
        <View style={styles.hero}>
          <FillingPicture source={item.image} />
          <LinearGradient
            colors={[colors.backgroundClear, colors.background]}
            locations={[0.42, 1]}
            style={StyleSheet.absoluteFill}
          />
          <TimerBadge {...countdown} isOverPicture />
        </View>
        <View style={styles.content}>
          <Text variant="h3" role="heading">
            {item.title}
          </Text>
          <Pressable
            accessibilityRole="button"
            hitSlop={spacing.s2}
            onPress={showFan}
            style={({ pressed }) => [styles.fan, pressed && { opacity: PRESSED_OPACITY }]}
          >
            <Picture source={fan} style={styles.face} />
            <Text variant="p2SemiBold">{item.handle}</Text>
          </Pressable>
          <Text color={colors.textSecondary}>
            <Text variant="pSemiBold">{item.pledged}</Text>
            {` ${t('pledged', { goal: item.goal })}`}
          </Text>
          <ProgressBar percent={item.progress} />
          {contributors.length > 0 && (
            <ContributorSummary
              contributors={contributors}
              onPress={() => router.push({ pathname: ROUTES.PLEDGE_CONTRIBUTORS, params: { id } })}
            />
          )}
          <Text style={styles.description}>{description}</Text>
          {canContribute && <ContributeButton pledgeId={id} isOwn={isOwn} contributors={contributors} />}
        </View>
      </ScrollView>
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </>
  );
}

function ProgressBar({ percent }: { percent: number }) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.track, { backgroundColor: colors.control }]}>
      <LinearGradient
        colors={[palette.orange600, palette.yellow100]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[styles.reached, { width: getPledgeProgressWidth(percent) }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { height: 350, padding: spacing.s4, overflow: 'hidden' },
  content: { gap: spacing.s3, paddingHorizontal: spacing.s4 },
  fan: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.s2 },
  face: { width: 23, height: 23, borderRadius: radius.full },
  track: { height: 8, borderRadius: radius.full, overflow: 'hidden' },
  reached: { height: 8, borderRadius: radius.full },
  description: { marginTop: spacing.s3 },
});
