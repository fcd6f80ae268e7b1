/*
 * Draws one button from the app-wide sound store. It holds no state of its own: a press goes to
 * `toggleMute`, and the changed `isMuted` picks the icon and label anew.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { IconButton } from '#/design/components/IconButton';
import { SoundIcon } from '#/design/icons/SoundIcon';
import { SoundOffIcon } from '#/design/icons/SoundOffIcon';
import { useSoundStore } from '../soundStore';

/** Turns the whole app's sound on and off. */
export function SoundButton({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) {
  const { isMuted, toggleMute } = useSoundStore();
  // The icon shows how things are, the label what a press does.
  const Icon = isMuted ? SoundOffIcon : SoundIcon;
  return (
    <IconButton
      Icon={Icon}
      label={isMuted ? 'Unmute' : 'Mute'}
      color={color}
      takesQuickPresses
      style={style}
      onPress={toggleMute}
    />
  );
}
