/*
 * Places round buttons over the artist's cover, navigation and account on the left, creating,
 * settings and options on the right. A button is drawn only if its handler is passed, so the
 * caller shapes the bar for visitors and owners through the props alone. Whether the create menu
 * is open is also the caller's state: the plus button and the menu both report back through the
 * same toggle. Choosing an entry first returns the focus to the plus button, then passes the type
 * on, and then closes the menu.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PostType } from '#/core/constants/postTypes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import type { BlurTarget } from '#/design/glass/glassRules';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { SettingsIcon } from '#/design/icons/SettingsIcon';
import { SquarePlusIcon } from '#/design/icons/SquarePlusIcon';
import { SwitchAccountIcon } from '#/design/icons/SwitchAccountIcon';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { spacing } from '#/design/tokens';
import { CreateContentMenu } from './CreateContentMenu';

interface CoverTopBarProps {
  /** Each button is there when it has something to do. */
  onBack?: () => void;
  onOptions?: () => void;
  onSwitchAccount?: () => void;
  onSettings?: () => void;
  /** What the artist can publish. */
  onCreate?: (type: PostType) => void;
  /**
   * Held by the caller, and without effect when onCreate is missing, because the button and the
   * menu are then both left out.
   */
  isCreateMenuOpen: boolean;
  /**
   * Serves for opening and for closing, as the menu gets it as its onClose. It must flip the state
   * once per call.
   */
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
  // The scope is the wide 'Feed' because the labels come from two branches below it, artistProfile
  // and artistOwnerProfile.
  const t = useTranslation('Feed');
  const { top } = useSafeAreaInsets();
  // Kept so that the focus can be moved to the plus button before the chosen entry disappears with
  // the menu.
  const createButton = useRef<View>(null);

  // Both groups are rendered even when they hold no button. With space-between, an empty left
  // group is what keeps the other one at the right edge.
  return (
    <View style={[styles.bar, { top: top + spacing.s4 }]}>
      <View style={styles.group}>
        {onBack && (
          <IconButton
            Icon={ChevronLeft}
            label={t('artistProfile.header.goBack')}
            size={24}
            look="onPicture"
            circle={40}
            onPress={onBack}
          />
        )}
        {onSwitchAccount && (
          <IconButton
            Icon={SwitchAccountIcon}
            label={t('artistOwnerProfile.actions.switchAccount')}
            size={21}
            look="onPicture"
            circle={40}
            onPress={onSwitchAccount}
          />
        )}
      </View>
      <View style={styles.group}>
        {onCreate && (
          <>
            <IconButton
              ref={createButton}
              Icon={SquarePlusIcon}
              label={t('artistOwnerProfile.createMenu.ariaLabel')}
              size={22}
              look="onPicture"
              circle={40}
              isExpanded={isCreateMenuOpen}
              onPress={onToggleCreateMenu}
            />
            <CreateContentMenu
              visible={isCreateMenuOpen}
              blurTarget={blurTarget}
              onSelect={(type) => {
                // The menu goes: the form gives the focus back to where it was when it opened.
                createButton.current?.focus();
                // The menu calls its onClose, here the toggle, right after this returns. A handler
                // that toggled the menu as well would flip it a second time.
                onCreate(type);
              }}
              onClose={onToggleCreateMenu}
            />
          </>
        )}
        {onSettings && (
          <IconButton
            Icon={SettingsIcon}
            label={t('artistOwnerProfile.actions.settings')}
            look="onPicture"
            circle={40}
            onPress={onSettings}
          />
        )}
        {onOptions && (
          <IconButton
            Icon={ThreeDotsIcon}
            label={t('artistProfile.header.moreOptions')}
            look="onPicture"
            circle={40}
            onPress={onOptions}
          />
        )}
      </View>
    </View>
  );
}

/**
 * With box-none the bar and its groups let touches through to what lies behind them, while the
 * buttons inside still receive theirs.
 */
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
