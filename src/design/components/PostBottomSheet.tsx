import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dismissNotice } from '#/core/notices/noticeStore';
import { AmongCardsContext } from '../fieldLook';
import { AttentionIcon } from '../icons/AttentionIcon';
import { ChevronLeft } from '../icons/ChevronLeft';
import { CloseCross } from '../icons/CloseCross';
import { ABOVE_SUBMIT } from '../noticePlace';
import { useTheme } from '../theme/ThemeProvider';
import { SHEET_RADIUS, spacing, stroke } from '../tokens';
import { AboveKeyboard } from './AboveKeyboard';
import { Announcement } from './Announcement';
import { Button } from './Button';
import { FormScrollView } from './FormScrollView';
import { GenericModal } from './GenericModal';
import { IconButton } from './IconButton';
import { ScreenStatusBar } from './ScreenStatusBar';
import { Text } from './Text';
import { Window } from './Window';

const SHEET_GAP = 16;
const BACK_SIZE = 36;
const CLOSE_SIZE = 28;

interface PostBottomSheetProps {
  isOpen: boolean;
  /** Asks the caller to close the sheet. */
  onClose: () => void;
  title?: string;
  closeLabel?: string;
  submitLabel: string;
  children?: ReactNode;
  /** Takes the place of the form and its button until there is something to fill in. */
  pending?: ReactNode;
  /** Drawn over the sheet's content: toasts, pickers, croppers. */
  overlay?: ReactNode;
  hasUnsavedChanges?: boolean;
  /** The question before changes are lost. Without it, closing never asks. */
  discard?: { title: string; message: string; confirm: string; cancel: string };
  errorMessage?: string | null;
  onSubmit?: () => void;
  /** Called each time the sheet went from open to closed: the place to reset the form. */
  onAfterClose?: () => void;
  backgroundColor?: string;
  loading?: boolean;
  /** What was chosen isn't here yet: the form can be closed, but not sent. */
  isFileComing?: boolean;
  /** The submit button stays below the form, or else ends its scrolled content. */
  stickySubmit?: boolean;
  /** A step back inside the form takes the place of closing. */
  onBack?: () => void;
  backLabel?: string;
  closeUsesBackIcon?: boolean;
}

/** The frame of every form that creates or edits something. */
export function PostBottomSheet({
  isOpen,
  onClose,
  title,
  closeLabel,
  submitLabel,
  children,
  pending,
  overlay,
  hasUnsavedChanges = false,
  discard,
  errorMessage,
  onSubmit,
  onAfterClose,
  backgroundColor,
  loading = false,
  isFileComing = false,
  stickySubmit = true,
  onBack,
  backLabel,
  closeUsesBackIcon = false,
}: PostBottomSheetProps) {
  const { colors } = useTheme().theme;
  const insets = useSafeAreaInsets();
  // What scrolls does so to the very edge of the screen.
  const bottomInset = Math.max(insets.bottom, spacing.s4);
  const [asksToDiscard, setAsksToDiscard] = useState(false);
  const isGrey = backgroundColor === undefined;
  const background = { backgroundColor: backgroundColor ?? colors.backgroundTertiary };
  const isBack = onBack !== undefined || closeUsesBackIcon;
  const buttonSize = isBack ? BACK_SIZE : CLOSE_SIZE;

  useAfterClose(isOpen, () => {
    Keyboard.dismiss();
    setAsksToDiscard(false);
    onAfterClose?.();
  });

  // What a notice says of the form would lie over the next one.
  const giveUp = () => {
    dismissNotice();
    onClose();
  };

  const leave = () => {
    if (onBack) onBack();
    else if (loading) return;
    else if (hasUnsavedChanges && discard) setAsksToDiscard(true);
    else giveUp();
  };

  const submitArea = (
    <View style={stickySubmit ? [styles.stickyFooter, background] : styles.scrolledFooter}>
      <Button title={submitLabel} size="lg" loading={loading || isFileComing} onPress={onSubmit} />
      <View style={styles.errorLine}>
        {errorMessage ? (
          <View style={styles.error}>
            <AttentionIcon width={16} height={16} color={colors.error} />
            <Announcement variant="p2" color={colors.error} style={styles.errorText}>
              {errorMessage}
            </Announcement>
          </View>
        ) : null}
      </View>
    </View>
  );

  return (
    <Window
      transparent
      animationType="slide"
      visible={isOpen}
      onRequestClose={leave}
      footHeight={ABOVE_SUBMIT}
      accessibilityLabel={title}
    >
      <ScreenStatusBar />
      <View
        style={[
          styles.sheet,
          background,
          { paddingTop: insets.top, paddingBottom: stickySubmit ? bottomInset : 0 },
        ]}
      >
        <AboveKeyboard style={styles.column}>
          <View style={[styles.header, background, { borderBottomColor: colors.line }]}>
            <IconButton
              Icon={isBack ? ChevronLeft : CloseCross}
              label={(isBack && backLabel) || closeLabel}
              size={isBack ? 22 : 18}
              look="round"
              circle={buttonSize}
              style={isGrey && { backgroundColor: colors.raised }}
              onPress={leave}
            />
            <Text variant="h5" accessibilityRole="header" align="center" style={styles.title}>
              {title}
            </Text>
            <View style={{ width: buttonSize }} />
          </View>
          {pending || (
            <>
              <FormScrollView
                style={styles.column}
                contentContainerStyle={[
                  styles.form,
                  !stickySubmit && [styles.formWithSubmit, { paddingBottom: spacing.s4 + bottomInset }],
                ]}
              >
                <AmongCardsContext value={isGrey}>{children}</AmongCardsContext>
                {!stickySubmit && submitArea}
              </FormScrollView>
              {stickySubmit && submitArea}
            </>
          )}
        </AboveKeyboard>
        {overlay}
        {discard && (
          <GenericModal
            variant="destructive"
            visible={asksToDiscard}
            title={discard.title}
            message={discard.message}
            confirmText={discard.confirm}
            cancelText={discard.cancel}
            onConfirm={() => {
              setAsksToDiscard(false);
              giveUp();
            }}
            onClose={() => setAsksToDiscard(false)}
          />
        )}
      </View>
    </Window>
  );
}

function useAfterClose(isOpen: boolean, afterClose: () => void) {
  const wasOpen = useRef(isOpen);
  const closed = useEffectEvent(afterClose);

  useEffect(() => {
    if (wasOpen.current && !isOpen) closed();
    wasOpen.current = isOpen;
  }, [isOpen]);
}

const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
    overflow: 'hidden',
  },
  column: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Of the larger button: from step to step the header stays as high as it is.
    minHeight: BACK_SIZE + 2 * spacing.s2 + stroke.s2,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    borderBottomWidth: stroke.s2,
  },
  title: { flex: 1 },
  form: { gap: SHEET_GAP, padding: spacing.s4, paddingBottom: spacing.s8 },
  formWithSubmit: { flexGrow: 1 },
  stickyFooter: { paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  scrolledFooter: { marginTop: 'auto', paddingTop: spacing.s4, paddingBottom: spacing.s2 },
  // Its room is there before an error is, so that the button stays where it is.
  errorLine: { marginTop: spacing.s3, minHeight: 22 },
  error: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s1 },
  errorText: { flexShrink: 1 },
});
