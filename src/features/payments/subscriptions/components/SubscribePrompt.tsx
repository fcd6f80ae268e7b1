import { useSubscribeToArtist } from '../useSubscribeToArtist';
import { SubscribeToUnlockModal } from './SubscribeToUnlockModal';

export interface LockedArtist {
  name: string;
  /** The artist's profile id. */
  id: string;
}

interface SubscribePromptProps {
  /** Whose exclusive thing was pressed. The prompt is open while there is one. */
  artist: LockedArtist | null;
  onClose: () => void;
}

export function SubscribePrompt({ artist, onClose }: SubscribePromptProps) {
  const openSubscription = useSubscribeToArtist();
  const subscribe = () => {
    onClose();
    if (artist) openSubscription(artist.name, { id: artist.id });
  };
  return <SubscribeToUnlockModal visible={artist !== null} onClose={onClose} onSubscribe={subscribe} />;
}
