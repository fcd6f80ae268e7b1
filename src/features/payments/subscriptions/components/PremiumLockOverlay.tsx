import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { LockIcon } from '#/design/icons/LockIcon';
import { palette, spacing } from '#/design/tokens';
import { SubscribeToUnlockModal } from './SubscribeToUnlockModal';

/** Stands over the blurred picture of a locked card, in the middle of its parent. */
export function PremiumLockOverlay({ onSubscribe }: { onSubscribe: () => void }) {
  const t = useTranslation('Feed');
  const [isAsking, setIsAsking] = useState(false);

  const subscribe = () => {
    setIsAsking(false);
    onSubscribe();
  };

  return (
    <View style={styles.overlay}>
      <LockIcon width={26} height={26} color={palette.white100} />
      <Text variant="pSemiBold" color={palette.white100}>
        {t('premium.subscribeToUnlock')}
      </Text>
      <Button
        title={t('actions.subscribe')}
        variant="tertiary"
        onPress={() => setIsAsking(true)}
        style={styles.button}
        titleStyle={styles.buttonTitle}
      />
      <SubscribeToUnlockModal visible={isAsking} onClose={() => setIsAsking(false)} onSubscribe={subscribe} />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    pointerEvents: 'box-none',
  },
  button: { backgroundColor: palette.white100 },
  buttonTitle: { color: palette.black900 },
});
