import { createContext, type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import {
  type AccessibilityProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { IconComponent } from '#/design/icons/iconProps';
import { useTheme } from '#/design/theme/ThemeProvider';
import { forgetPress } from '#/platform/forgetPress';
import { nameAndRest } from '#/platform/readAloud';

export interface SwipeAction {
  Icon: IconComponent;
  iconSize?: number;
  label: string;
  /** For the one that takes something away. */
  color?: string;
  backgroundColor?: string;
  act: () => void;
}

interface SwipeableRowProps {
  /** Whose its buttons are: in a page they come before it, so nobody could hear it. */
  name: string;
  /** The id of what it shows, in a list that uses its rows again: the next thing doesn't begin swiped open. */
  subject?: string;
  actions: readonly SwipeAction[];
  /** Around all buttons. */
  actionsStyle: StyleProp<ViewStyle>;
  /** Of each button. */
  actionStyle: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ActionsContext = createContext<readonly SwipeAction[]>([]);

/** For the part of a row that stands for all of it: a screen reader offers there what others find by swiping. */
export function useSwipeActions(): AccessibilityProps {
  const actions = useContext(ActionsContext);
  return {
    accessibilityActions: actions.map(({ label }) => ({ name: label, label })),
    onAccessibilityAction: ({ nativeEvent }) =>
      actions.find(({ label }) => label === nativeEvent.actionName)?.act(),
  };
}

/** Swiped to the left, it uncovers what can be done with it. So it does when a keyboard comes to one of the buttons. */
export function SwipeableRow({
  name,
  subject,
  actions,
  actionsStyle,
  actionStyle,
  children,
}: SwipeableRowProps) {
  const row = useRef<SwipeableMethods>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another subject closes it
  useLayoutEffect(() => row.current?.reset(), [subject]);

  return (
    <ReanimatedSwipeable
      ref={row}
      friction={2}
      rightThreshold={40}
      overshootRight={false}
      onSwipeableOpenStartDrag={forgetPress}
      onSwipeableCloseStartDrag={forgetPress}
      renderRightActions={(progress, _translation, row) => (
        <View style={[styles.actions, actionsStyle]}>
          {actions.map((action, index) => (
            <ActionButton
              // biome-ignore lint/suspicious/noArrayIndexKey: a button that is now called "Unpin" keeps the focus
              key={index}
              {...action}
              rowName={name}
              style={actionStyle}
              progress={progress}
              row={row}
            />
          ))}
        </View>
      )}
    >
      <ActionsContext value={actions}>{children}</ActionsContext>
    </ReanimatedSwipeable>
  );
}

interface ActionButtonProps extends SwipeAction {
  rowName: string;
  style: StyleProp<ViewStyle>;
  /** How far the row is open, from 0 to 1. */
  progress: SharedValue<number>;
  row: SwipeableMethods;
}

function ActionButton({
  Icon,
  iconSize = 20,
  label,
  act,
  rowName,
  style,
  progress,
  row,
  color,
  backgroundColor,
}: ActionButtonProps) {
  const { colors } = useTheme().theme;
  const shownWhenOpen = useAnimatedStyle(() => ({ opacity: progress.get() > 0.05 ? 1 : 0 }));
  return (
    <Animated.View
      style={[style, { backgroundColor: backgroundColor ?? colors.surfaceDisabled }, shownWhenOpen]}
    >
      <Pressable
        accessibilityRole="button"
        {...nameAndRest(label, rowName)}
        onFocus={row.openRight}
        onBlur={row.close}
        onPress={() => {
          act();
          row.close();
        }}
        style={styles.button}
      >
        <Icon width={iconSize} height={iconSize} color={color ?? colors.textPrimary} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
