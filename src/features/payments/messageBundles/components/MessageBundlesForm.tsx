import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import type { ApiMessageBundleInput } from '#/core/api/operations.generated';
import { useSubmission } from '#/core/api/useSubmission';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { SentBefore } from '#/design/components/SentBefore';
import { SettingsToggle } from '#/design/components/SettingsToggle';
import { Text } from '#/design/components/Text';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { getBundleInput, MESSAGE_BUNDLE_LIMITS, type SavedBundle } from '../bundleRows';
import { useMessageBundles } from '../useMessageBundles';
import { MessageBundleRow } from './MessageBundleRow';

interface MessageBundlesFormProps {
  /** Left out until the artist has said anything: then fans may write. */
  saved?: SavedBundle[];
  buttonTitle: string;
  onSave: (bundles: ApiMessageBundleInput[], isEnabled: boolean) => Promise<unknown>;
}

/** Whether fans can write to the artist, and in which bundles they buy their messages. */
export function MessageBundlesForm({ saved, buttonTitle, onSave }: MessageBundlesFormProps) {
  const t = useTranslation('MessagesSetup');
  const { colors } = useTheme().theme;
  const profileId = useSession().user?.profileId;
  const { submit, isSubmitting, isFromBefore } = useSubmission({
    about: `message bundles of ${profileId}`,
  });
  const rows = useMessageBundles(saved ?? []);
  const [chosen, setChosen] = useState<boolean | null>(null);
  const isEnabled = chosen ?? (!saved || saved.some(({ isActive }) => isActive));

  const save = () => {
    Keyboard.dismiss();
    if (isEnabled && rows.problem) {
      const { reason, ...limits } = rows.problem;
      showFailure(t(`errors.${reason}`, limits));
      return;
    }
    void submit(async () => {
      try {
        const bundles = getBundleInput(rows.bundles, isEnabled, (number) => t('bundle', { number }));
        await onSave(bundles, isEnabled);
        // They come back with the ids of new ones.
        if (saved) rows.takeSaved();
      } catch (error) {
        showFailure(error, t('errors.saveFailed'));
      }
    });
  };

  return (
    <>
      <SentBefore when={isFromBefore} />
      <View style={styles.switch}>
        <Text variant="pSemiBold">{t('enable')}</Text>
        <SettingsToggle
          accessibilityLabel={t('enable')}
          activeColor={colors.primary}
          value={isEnabled}
          disabled={isSubmitting}
          onValueChange={(isOn) => {
            setChosen(isOn);
            dismissNotice();
          }}
        />
      </View>
      {isEnabled &&
        rows.bundles.map((bundle, index) => (
          <MessageBundleRow
            key={bundle.id}
            bundle={bundle}
            index={index}
            isLocked={isSubmitting}
            onRemove={rows.removeBundle}
            onUpdate={(...change) => {
              rows.updateBundle(...change);
              dismissNotice();
            }}
          />
        ))}
      {isEnabled && rows.bundles.length < MESSAGE_BUNDLE_LIMITS.MAX_BUNDLES && (
        <Pressable
          accessibilityRole="button"
          disabled={isSubmitting}
          hitSlop={spacing.s2}
          onPress={rows.addBundle}
          style={[styles.add, isSubmitting && styles.locked]}
        >
          <PlusIcon width={14} height={14} iconColor={colors.primary} />
          <Text variant="pSemiBold" color={colors.primary}>
            {t('addBundle')}
          </Text>
        </Pressable>
      )}
      <Text variant="p2" color={colors.textSecondary}>
        {t('limits', {
          minimum: MESSAGE_BUNDLE_LIMITS.MINIMUM_PRICE_PER_MESSAGE,
          maximum: MESSAGE_BUNDLE_LIMITS.MAXIMUM_PRICE_PER_MESSAGE,
        })}
      </Text>
      <Button size="lg" title={buttonTitle} loading={isSubmitting} onPress={save} />
    </>
  );
}

const styles = StyleSheet.create({
  switch: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.s3 },
  add: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.s2 },
  locked: { opacity: 0.6 },
});
