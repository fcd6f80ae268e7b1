/*
 * Draws a pressable row whose content is either plain or dimmed and blurred behind a lock. The
 * same flag decides what is seen and what is read aloud, so the two have to change together.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { LockIcon } from '#/design/icons/LockIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, spacing, stroke } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';

interface LockedRowProps {
  /**
   * Read aloud in both states, so it must not contain what the lock is meant to hide.
   */
  label: string;
  /** What else stands in it, to those who can't see it. Behind the lock, nobody can. */
  facts: (string | false)[];
  /**
   * While true, `facts` are left out of what is read aloud, and the call to subscribe follows the
   * label instead.
   */
  isLocked: boolean;
  /**
   * Called whether or not the row is locked: the caller decides where a locked one leads.
   */
  onPress: () => void;
  /**
   * Rendered even when locked, so the row keeps its height. The lock is laid over it and takes no
   * part in the layout.
   */
  children: ReactNode;
}

/** A row of texts across the whole width. What only subscribers get lies dimmed under a lock. */
export function LockedRow({ label, facts, isLocked, onPress, children }: LockedRowProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="button"
      {...(isLocked
        ? nameAndRest(`${label}. ${t('premium.subscribeToUnlock')}`)
        : nameAndRest(label, ...facts))}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderColor: colors.divider },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <View style={[styles.content, isLocked && styles.dimmed]}>{children}</View>
      {isLocked && (
        <View style={styles.lock}>
          <LockIcon width={24} height={24} color={colors.textPrimary} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacing.s3, paddingHorizontal: spacing.s4, borderBottomWidth: stroke.s2 },
  content: { gap: spacing.s1 },
  dimmed: { opacity: 0.35, filter: 'blur(4px)' },
  lock: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
