import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { SoundIcon } from '#/design/icons/SoundIcon';
import { SoundOffIcon } from '#/design/icons/SoundOffIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { FEED_TABS, type FeedTab } from '#/features/catalogue/feedPosts/records';
import { useSoundStore } from '#/features/playback/soundStore';

interface FeedHeaderProps {
  activeTab: FeedTab;
  onTabChange: (tab: FeedTab) => void;
}

/** The switch between the two lists, and the app's sound switch. */
export function FeedHeader({ activeTab, onTabChange }: FeedHeaderProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;

  return (
    <View style={styles.header}>
      <Text variant="h2" role="heading">
        {t('title')}
      </Text>
      <View style={styles.switches}>
        <View role="radiogroup" style={styles.tabs}>
          {Object.values(FEED_TABS).map((tab) => {
            const isActive = tab === activeTab;
            return (
              <Pressable
                key={tab}
                role="radio"
                aria-checked={isActive}
                onPress={() => onTabChange(tab)}
                style={[styles.tab, { backgroundColor: isActive ? colors.pillSelected : colors.pill }]}
              >
                <Text variant="p2SemiBold" color={isActive ? colors.onPillSelected : colors.textPrimary}>
                  {t(`tabs.${tab}`)}
                </Text>
              </Pressable>
            );
          })}
        </View>
        <SoundButton />
      </View>
    </View>
  );
}

function SoundButton() {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const { isMuted, toggleMute } = useSoundStore();
  const Icon = isMuted ? SoundOffIcon : SoundIcon;

  return (
    <IconButton
      Icon={Icon}
      label={t(isMuted ? 'sound.unmute' : 'sound.mute')}
      size={15}
      circle={32}
      takesQuickPresses
      style={{ backgroundColor: colors.pill }}
      onPress={toggleMute}
    />
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    // With large text the switches take a line of their own.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.s3,
    rowGap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2_5,
  },
  switches: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  tabs: { flexDirection: 'row', gap: spacing.s2 },
  tab: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.s3_5,
    borderRadius: radius.full,
  },
});
