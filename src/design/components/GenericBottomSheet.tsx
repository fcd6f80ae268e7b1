import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ReduceMotion } from 'react-native-reanimated';
import { useDialogFocus } from '#/platform/dialogFocus';
import { palette, SHEET_RADIUS } from '../tokens';
import { OnTop } from '../topLayer';
import { AboveKeyboard } from './AboveKeyboard';
import { Fallible } from './Fallible';

/** What the owner of a sheet says and hears. */
export interface SheetControl {
  isOpen: boolean;
  /** Somebody wants it closed: by pulling it down, by a press beside it, or by going back. */
  onClose: () => void;
  /** Told when it has gone. */
  onClosed?: () => void;
}

interface GenericBottomSheetProps
  extends SheetControl,
    Pick<BottomSheetProps, 'snapPoints' | 'enableContentPanningGesture'> {
  /** What it is for, to those who can't see it. */
  label: string;
  backgroundColor: string;
  /** What lies behind is still looked at, and not darkened. */
  isBackdropClear?: boolean;
  handleIndicatorColor?: string;
  bottomSheetContentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A small sheet over its screen, tab bar included. It is made at each opening, and on its way out it shows what it
 * showed last: its owner may forget that at once.
 */
export function GenericBottomSheet({ onClosed, ...sheet }: GenericBottomSheetProps) {
  const { isOpen, onClose, children } = sheet;
  const [isMade, setIsMade] = useState(isOpen);
  if (isOpen && !isMade) setIsMade(true);
  const [shown, setShown] = useState(children);
  if (isOpen && shown !== children) setShown(children);

  if (!isMade) return null;
  return (
    <OnTop height={1000} isDialog onBack={isOpen ? onClose : undefined}>
      <Sheet
        {...sheet}
        onClosed={() => {
          setIsMade(false);
          onClosed?.();
        }}
      >
        {shown}
      </Sheet>
    </OnTop>
  );
}

function Sheet({
  isOpen,
  onClose,
  onClosed,
  label,
  snapPoints,
  enableContentPanningGesture,
  backgroundColor,
  isBackdropClear = false,
  handleIndicatorColor,
  bottomSheetContentStyle,
  children,
}: GenericBottomSheetProps) {
  const sheet = useRef<BottomSheet>(null);
  const focus = useDialogFocus(isOpen);
  useEffect(() => Keyboard.dismiss(), []);
  // The package and the timer both tell it: on a busy phone, before anything of that is drawn.
  const hasLeft = useRef(false);
  const leave = () => {
    if (!hasLeft.current) onClosed?.();
    hasLeft.current = true;
  };
  const leaveInTime = useEffectEvent(leave);
  useEffect(() => {
    hasLeft.current = false;
    if (isOpen) return sheet.current?.snapToIndex(0);
    sheet.current?.close();
    // Of a sheet that was still on its way up, the package doesn't always say when it has closed.
    const timer = setTimeout(() => leaveInTime(), CLOSED_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    // One layer for the sheet and its backdrop, which the package draws beside each other.
    <View ref={focus} role="dialog" aria-modal tabIndex={-1} accessibilityLabel={label} style={styles.layer}>
      <BottomSheet
        ref={sheet}
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        // With the system's reduced motion the sheet would never arrive.
        overrideReduceMotion={ReduceMotion.Never}
        enablePanDownToClose
        enableContentPanningGesture={enableContentPanningGesture}
        backdropComponent={isBackdropClear ? ClearBackdrop : Backdrop}
        handleComponent={Handle}
        backgroundComponent={Background}
        backgroundStyle={[styles.background, { backgroundColor }]}
        handleIndicatorStyle={{ backgroundColor: handleIndicatorColor }}
        {...NOT_SPOKEN}
        onAnimate={(_, toIndex) => {
          if (toIndex < 0 && isOpen) onClose();
          // It was closed before it knew its own height, and begins to open only now.
          if (toIndex >= 0 && !isOpen) sheet.current?.close();
        }}
        onClose={leave}
      >
        {/* The package's own view takes the height of its content: lists in it wouldn't scroll. */}
        <AboveKeyboard style={[styles.content, bottomSheetContentStyle]}>
          <Fallible onLeave={onClose} backgroundColor={backgroundColor}>
            {children}
          </Fallible>
        </AboveKeyboard>
      </BottomSheet>
    </View>
  );
}

/** By then it has slid out. */
const CLOSED_MS = 500;

/** To a screen reader the package's parts are sliders and buttons with English names, in front of what is inside. */
const NOT_SPOKEN = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
};

function Handle(props: React.ComponentProps<typeof BottomSheetHandle>) {
  return <BottomSheetHandle {...props} {...NOT_SPOKEN} />;
}

function Background({ style }: BottomSheetBackgroundProps) {
  return <View style={[style, styles.untouched]} />;
}

function Backdrop(props: React.ComponentProps<typeof BottomSheetBackdrop>) {
  return (
    <BottomSheetBackdrop
      {...props}
      {...NOT_SPOKEN}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior="close"
    />
  );
}

function ClearBackdrop(props: React.ComponentProps<typeof BottomSheetBackdrop>) {
  return <Backdrop {...props} style={[props.style, styles.clear]} />;
}

const styles = StyleSheet.create({
  clear: { backgroundColor: palette.transparent },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  background: {
    backgroundColor: palette.transparent,
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
  },
  untouched: { pointerEvents: 'none' },
  content: { flex: 1 },
});
