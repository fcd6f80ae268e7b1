import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ReduceMotion } from 'react-native-reanimated';
import { useIsOnScreen } from '#/core/navigation/inFront';
import { useDialogFocus } from '#/platform/dialogFocus';
import { outOfReach } from '#/platform/outOfReach';
import { useSystemBack } from '#/platform/systemBack';
import { useSyncMiniPlayerWithSheet } from '../playerCover';
import { palette, radius } from '../tokens';
import { OnTop } from '../topLayer';
import { AboveKeyboard } from './AboveKeyboard';

interface GenericBottomSheetProps
  extends Pick<
    BottomSheetProps,
    'snapPoints' | 'enablePanDownToClose' | 'enableContentPanningGesture' | 'onClose'
  > {
  /** Opens the sheet, mostly through `useOpenBottomSheet`, and closes it. */
  bottomSheetRef: RefObject<BottomSheet | null>;
  /** -1 is closed. */
  startIndex: number;
  backgroundColor: string;
  /** What lies behind is still looked at, and not darkened. */
  isBackdropClear?: boolean;
  handleIndicatorColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  bottomSheetContentStyle?: StyleProp<ViewStyle>;
  /** Told of every position that the sheet has settled in. */
  onChange?: (index: number) => void;
  children: ReactNode;
}

/** A small sheet over its screen, tab bar included. While it is open, the mini player is hidden. */
export function GenericBottomSheet(sheet: GenericBottomSheetProps) {
  return (
    <OnTop height={1000}>
      <Sheet {...sheet} />
    </OnTop>
  );
}

function Sheet({
  bottomSheetRef,
  snapPoints,
  startIndex,
  enablePanDownToClose,
  enableContentPanningGesture,
  backgroundColor,
  isBackdropClear = false,
  handleIndicatorColor,
  containerStyle,
  bottomSheetContentStyle,
  onChange,
  onClose,
  children,
}: GenericBottomSheetProps) {
  // From the first move towards opening until it has settled closed again.
  const [isOpen, setIsOpen] = useState(startIndex >= 0);
  const handlers = useSyncMiniPlayerWithSheet(bottomSheetRef, {
    onAnimate: (fromIndex, toIndex) => {
      if (toIndex < 0) return;
      if (fromIndex < 0) Keyboard.dismiss();
      setIsOpen(true);
    },
    onChange: (index) => {
      if (index < 0) setIsOpen(false);
      onChange?.(index);
    },
    onClose: () => {
      setIsOpen(false);
      onClose?.();
    },
  });
  useSystemBack(isOpen, () => bottomSheetRef.current?.close());
  const focus = useDialogFocus(isOpen);

  const isOnScreen = useIsOnScreen();
  useEffect(() => {
    if (!isOnScreen) bottomSheetRef.current?.close();
  }, [isOnScreen, bottomSheetRef]);

  return (
    // One layer for the sheet and its backdrop, which the package draws beside each other.
    <View
      ref={focus}
      role="dialog"
      aria-modal
      tabIndex={-1}
      style={[styles.layer, containerStyle, !isOpen && outOfReach]}
    >
      <BottomSheet
        ref={bottomSheetRef}
        index={startIndex}
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        // With the system's reduced motion the sheet would never arrive.
        overrideReduceMotion={ReduceMotion.Never}
        enablePanDownToClose={enablePanDownToClose}
        enableContentPanningGesture={enableContentPanningGesture}
        backdropComponent={isBackdropClear ? ClearBackdrop : Backdrop}
        handleComponent={Handle}
        backgroundComponent={Background}
        backgroundStyle={[styles.background, { backgroundColor }]}
        handleIndicatorStyle={{ backgroundColor: handleIndicatorColor }}
        {...NOT_SPOKEN}
        {...handlers}
      >
        {/* The package's own view takes the height of its content: lists in it wouldn't scroll. */}
        <AboveKeyboard style={[styles.content, bottomSheetContentStyle]}>{children}</AboveKeyboard>
      </BottomSheet>
    </View>
  );
}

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
    borderTopLeftRadius: radius.r5,
    borderTopRightRadius: radius.r5,
  },
  untouched: { pointerEvents: 'none' },
  content: { flex: 1 },
});
