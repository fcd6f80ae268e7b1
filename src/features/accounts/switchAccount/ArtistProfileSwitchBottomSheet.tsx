import { useRouter } from 'expo-router';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { mergeAddArtistFlowParams } from '#/core/navigation/addArtistFlow';
import { useStillInFront } from '#/core/navigation/inFront';
import { ROUTES } from '#/core/navigation/routes';
import { showFailure } from '#/core/notices/noticeStore';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericBottomSheet, type SheetControl } from '#/design/components/GenericBottomSheet';
import { IconButton } from '#/design/components/IconButton';
import { QueryState } from '#/design/components/QueryState';
import { Text } from '#/design/components/Text';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { PlusIcon } from '#/design/icons/PlusIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';
import { useArtistList } from '#/features/people/artists/queries';
import { selectArtistAccount } from '../artistAccounts';
import { ArtistAccountItem } from './ArtistAccountItem';
import { getArtistAccounts } from './artistAccountOptions';

/** The person's artist profiles, to go over to another one or to add one. */
export function ArtistProfileSwitchBottomSheet(control: SheetControl) {
  const t = useTranslation('Feed');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const isStillInFront = useStillInFront();
  /** The account to go over to. The last press counts, and closing the sheet gives it up. */
  const wanted = useRef<string | null>(null);
  const [wantedId, showWanted] = useState<string | null>(null);
  const want = (profileId: string | null) => {
    wanted.current = profileId;
    showWanted(profileId);
  };
  const close = () => {
    want(null);
    control.onClose();
  };

  const select = async (profileId: string) => {
    if (profileId === wanted.current) return;
    want(profileId);
    const isWanted = () => profileId === wanted.current && isStillInFront();
    try {
      const { requiresSetup } = await selectArtistAccount(profileId, isWanted);
      close();
      // On top of the app: whoever has pressed the wrong row can go back.
      if (requiresSetup) router.push(ROUTES.ONBOARDING_NOTIFICATIONS);
    } catch (error) {
      if (!isWanted()) return;
      want(null);
      showFailure(error);
    }
  };

  const addAccount = () => {
    close();
    router.push({ pathname: ROUTES.ARTIST_FINISH_SIGN_UP, params: mergeAddArtistFlowParams(true) });
  };

  return (
    <GenericBottomSheet
      label={t('artistOwnerProfile.actions.switchAccount')}
      {...control}
      snapPoints={['50%']}
      onClose={close}
      // The list scrolls; the sheet is pulled by its handle.
      enableContentPanningGesture={false}
      backgroundColor={colors.backgroundSecondary}
      handleIndicatorColor={colors.inputBorder}
      bottomSheetContentStyle={{ paddingBottom: Math.max(bottom, spacing.s4) }}
    >
      <View style={[styles.header, { borderColor: colors.line }]}>
        <IconButton
          Icon={ChevronDown}
          label={t('accessibility.close')}
          size={CLOSE_SIZE}
          style={styles.close}
          onPress={close}
        />
        <Text variant="pSemiBold" role="heading" align="center" style={styles.title}>
          {t('artistOwnerProfile.actions.switchAccount')}
        </Text>
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.accounts}>
        <Accounts wantedId={wantedId} onSelect={(profileId) => void select(profileId)} />
      </ScrollView>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('artistOwnerProfile.actions.addArtistAccount')}
        onPress={addAccount}
        style={({ pressed }) => [
          styles.add,
          { backgroundColor: colors.control },
          pressed && { opacity: PRESSED_OPACITY },
        ]}
      >
        <PlusIcon width={15} height={15} iconColor={colors.textPrimary} />
        <Text variant="pSemiBold">{t('artistOwnerProfile.actions.addArtistAccount')}</Text>
      </Pressable>
    </GenericBottomSheet>
  );
}

interface AccountsProps {
  /** Waited for. */
  wantedId: string | null;
  onSelect: (profileId: string) => void;
}

function Accounts({ wantedId, onSelect }: AccountsProps) {
  const t = useTranslation('Feed');
  const { user } = useSession();
  // One that was applied for may have been let in.
  const artists = useReloadOnFocus(useArtistList());
  if (artists.data) {
    return getArtistAccounts(artists.data, user?.email).map((account) => (
      <ArtistAccountItem
        key={account.id}
        account={account}
        isAwaited={account.id === wantedId}
        onSelect={() => onSelect(account.id)}
      />
    ));
  }
  return <QueryState query={artists} errorText={t('artistProfile.tabs.loadError')} />;
}

const CLOSE_SIZE = 22;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s3,
    borderBottomWidth: stroke.s2,
  },
  close: { width: CLOSE_SIZE },
  // As much room on the right as the button takes on the left.
  title: { flex: 1, marginRight: CLOSE_SIZE },
  list: { flex: 1 },
  accounts: { gap: spacing.s4, padding: spacing.s4 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    height: 48,
    marginTop: spacing.s2,
    marginHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
});
