import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostType } from '#/core/constants/postTypes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CoverButton } from '#/design/components/CoverButton';
import type { BlurTarget } from '#/design/glass/glassRules';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { SettingsIcon } from '#/design/icons/SettingsIcon';
import { SquarePlusIcon } from '#/design/icons/SquarePlusIcon';
import { SwitchAccountIcon } from '#/design/icons/SwitchAccountIcon';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { palette, spacing } from '#/design/tokens';
import { CreateContentMenu } from './CreateContentMenu';

interface CoverTopBarProps {
  /** Each button is there when it has something to do. */
  onBack?: () => void;
  onOptions?: () => void;
  onSwitchAccount?: () => void;
  onSettings?: () => void;
  /** What the artist can publish. */
  onCreate?: (type: PostType) => void;
  isCreateMenuOpen: boolean;
  onToggleCreateMenu: () => void;
  /** The view whose content shows through the menu. */
  blurTarget: BlurTarget;
}

/** The buttons over the cover. They stay while the page slides over it. */
export function CoverTopBar({
  onBack,
  onOptions,
  onSwitchAccount,
  onSettings,
  onCreate,
  isCreateMenuOpen,
  onToggleCreateMenu,
  blurTarget,
}: CoverTopBarProps) {
  const t = useTranslation('Feed');
  const { top } = useSafeAreaInsets();
  const createButton = useRef<View>(null);
  const white = palette.white100;

  return (
    <View style={[styles.bar, { top: top + spacing.s4 }]}>
      <View style={styles.group}>
        {onBack && (
          <CoverButton label={t('artistProfile.header.goBack')} onPress={onBack}>
            <ChevronLeft width={24} height={24} color={white} />
          </CoverButton>
        )}
        {onSwitchAccount && (
          <CoverButton label={t('artistOwnerProfile.actions.switchAccount')} onPress={onSwitchAccount}>
            <SwitchAccountIcon width={21} height={21} color={white} />
          </CoverButton>
        )}
      </View>
      <View style={styles.group}>
        {onCreate && (
          <>
            <CoverButton
              ref={createButton}
              label={t('artistOwnerProfile.createMenu.ariaLabel')}
              isExpanded={isCreateMenuOpen}
              onPress={onToggleCreateMenu}
            >
              <SquarePlusIcon size={22} color={white} />
            </CoverButton>
            <CreateContentMenu
              visible={isCreateMenuOpen}
              blurTarget={blurTarget}
              onSelect={(type) => {
                // The menu goes: the form gives the focus back to where it was when it opened.
                createButton.current?.focus();
                onCreate(type);
              }}
              onClose={onToggleCreateMenu}
            />
          </>
        )}
        {onSettings && (
          <CoverButton label={t('artistOwnerProfile.actions.settings')} onPress={onSettings}>
            <SettingsIcon width={20} height={20} color={white} />
          </CoverButton>
        )}
        {onOptions && (
          <CoverButton label={t('artistProfile.header.moreOptions')} onPress={onOptions}>
            <ThreeDotsIcon width={20} height={20} color={white} />
          </CoverButton>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: spacing.s6,
    right: spacing.s6,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  group: { flexDirection: 'row', gap: spacing.s2, pointerEvents: 'box-none' },
});
