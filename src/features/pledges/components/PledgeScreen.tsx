import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { usePledgeDetail } from '../queries';
import type { Pledge } from '../records';
import { PledgePending } from './PledgePending';

interface PledgeScreenProps {
  title: string;
  pledge: ReturnType<typeof usePledgeDetail>;
  action?: ReactNode;
  children: (pledge: Pledge) => ReactNode;
}

/** A screen about one pledge, which may still have to come. */
export function PledgeScreen({ title, pledge, action, children }: PledgeScreenProps) {
  const router = useRouter();
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={title} action={action} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
      {pledge.data ? (
        children(pledge.data)
      ) : (
        <View style={styles.middle}>
          <PledgePending pledge={pledge} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s4, padding: spacing.s6 },
});
