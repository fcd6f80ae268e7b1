import type { StyleProp, ViewStyle } from 'react-native';
import { SoundIcon } from '#/design/icons/SoundIcon';
import { SoundOffIcon } from '#/design/icons/SoundOffIcon';
import { useSoundStore } from '../soundStore';
import { PlayerButton } from './PlayerButton';

/** Turns the whole app's sound on and off. */
export function SoundButton({ color, style }: { color: string; style?: StyleProp<ViewStyle> }) {
  const { isMuted, toggleMute } = useSoundStore();
  const Icon = isMuted ? SoundOffIcon : SoundIcon;
  return (
    <PlayerButton label={isMuted ? 'Unmute' : 'Mute'} onPress={toggleMute} style={style}>
      <Icon width={20} height={20} color={color} />
    </PlayerButton>
  );
}
