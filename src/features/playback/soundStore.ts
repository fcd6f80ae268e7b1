import { create } from 'zustand';

interface SoundSwitch {
  /** One switch for music and videos. Every launch starts silent. */
  isMuted: boolean;
  toggleMute: () => void;
  setMuted: (isMuted: boolean) => void;
  enableSound: () => void;
}

/** Players follow it: each sets its own volume when it changes. */
export const useSoundStore = create<SoundSwitch>()((set) => ({
  isMuted: true,
  toggleMute: () => set(({ isMuted }) => ({ isMuted: !isMuted })),
  setMuted: (isMuted) => set({ isMuted }),
  enableSound: () => set({ isMuted: false }),
}));
