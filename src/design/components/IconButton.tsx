import type { ReactNode, Ref } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import { chosen, nameAndRest } from '#/platform/readAloud';
import type { IconComponent } from '../icons/iconProps';
import { useRepeatedPressGuard } from '../repeatedPress';
import { useTheme } from '../theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, stroke } from '../tokens';

/** A finger needs this much, however small the drawing. */
const TOUCH_SIZE = 44;

/** Just the icon; in a circle on the page; in a dark circle on a picture. */
export type IconButtonLook = 'plain' | 'round' | 'onPicture';

interface IconButtonProps
  extends Pick<PressableProps, 'testID' | 'tabIndex' | 'aria-busy' | 'onFocus' | 'onBlur'> {
  ref?: Ref<View>;
  Icon?: IconComponent;
  /** In place of `Icon`, where one icon isn't all: it has a number beside it, or changes its shape. */
  children?: ReactNode;
  label: string | undefined;
  /** What the children say: a label takes the place of all text inside. */
  detail?: string;
  /** Of the icon. */
  size?: number;
  /** Of the icon, in place of the look's own. */
  color?: string;
  look?: IconButtonLook;
  /** How wide the circle is. */
  circle?: number;
  /** For what can be turned on and off: an icon with an open shape is filled while it is on. */
  isOn?: boolean;
  /** For what opens a menu or a list. */
  isExpanded?: boolean;
  /** A spinner takes the place of the icon, and presses wait. */
  isBusy?: boolean;
  disabled?: boolean;
  /** For the controls of what plays, where each press counts. Elsewhere a second one at once is a slip. */
  takesQuickPresses?: boolean;
  /** Mostly where it stands. */
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function IconButton({
  Icon,
  children,
  label,
  detail,
  size = 20,
  color,
  look = 'plain',
  circle: ownCircle,
  isOn,
  isExpanded,
  isBusy = false,
  disabled = false,
  takesQuickPresses = false,
  style,
  onPress,
  ...rest
}: IconButtonProps) {
  const { colors } = useTheme().theme;
  const acceptPress = useRepeatedPressGuard();
  const circle = ownCircle ?? (look === 'plain' ? undefined : 36);
  const ink = color ?? (look === 'onPicture' ? palette.white100 : colors.textPrimary);
  const fill = isOn === undefined ? undefined : isOn ? ink : 'none';

  return (
    <Pressable
      aria-busy={isBusy}
      {...rest}
      accessibilityRole="button"
      {...(label && nameAndRest(label, detail))}
      {...chosen(isOn)}
      aria-expanded={isExpanded}
      disabled={disabled || isBusy}
      hitSlop={Math.max(0, (TOUCH_SIZE - (circle ?? size)) / 2)}
      onPress={() => {
        if (takesQuickPresses || acceptPress()) onPress?.();
      }}
      style={({ pressed }) => [
        styles.button,
        circle !== undefined && { width: circle, height: circle },
        look === 'round' && { backgroundColor: colors.control },
        look === 'onPicture' && styles.onPicture,
        disabled ? styles.disabled : pressed && { opacity: PRESSED_OPACITY },
        style,
      ]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={ink} />
      ) : Icon ? (
        <Icon width={size} height={size} color={ink} fill={fill} />
      ) : (
        children
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.full },
  // Seen on bright and on dark pictures.
  onPicture: {
    borderWidth: stroke.s1,
    borderColor: palette.whiteAlpha22,
    backgroundColor: palette.blackAlpha50,
  },
  disabled: { opacity: 0.5 },
});
