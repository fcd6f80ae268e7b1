import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '#/design/components/Button';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette } from '#/design/tokens';

interface RowButtonProps extends Pick<ButtonProps, 'title' | 'accessibilityLabel' | 'onPress'> {
  /** `done` stands out for what was chosen already, `quiet` leads somewhere. */
  look: 'offer' | 'done' | 'quiet';
}

/** The button at the end of a person's row. */
export function RowButton({ look, ...button }: RowButtonProps) {
  const { colors } = useTheme().theme;
  const [ground, color] = {
    offer: [colors.primary, colors.onPrimary],
    done: [colors.textPrimary, colors.background],
    quiet: [palette.white400, palette.black800],
  }[look];
  return (
    <Button
      {...button}
      size="sm"
      style={[styles.button, { backgroundColor: ground }]}
      titleStyle={{ color }}
    />
  );
}

const styles = StyleSheet.create({ button: { minWidth: 105, height: 32 } });
