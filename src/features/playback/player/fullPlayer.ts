/** The large player: open, closed, or waiting below another screen. */
export interface FullPlayer {
  isFullPlayerOpen: boolean;
  /** The screen over which it waits, with all that is open in it, while another one covers that. */
  fullPlayerWaitsOver: OpenScreen | null;
  /** Opened from another screen meanwhile, it begins anew. */
  fullPlayerOpenings: number;

  openFullPlayer: () => void;
  closeFullPlayer: () => void;
  coverFullPlayer: (openedOver: OpenScreen) => void;
  uncoverFullPlayer: () => void;
}

/** A screen of the stack, with what it shows. */
export interface OpenScreen {
  key: string;
  params?: object;
}

export const CLOSED_FULL_PLAYER = { isFullPlayerOpen: false, fullPlayerWaitsOver: null };

/** A part of the player's store, which closes it when there is nothing left to show. */
export function createFullPlayer(
  setState: (change: (current: FullPlayer) => Partial<FullPlayer>) => void,
): FullPlayer {
  return {
    ...CLOSED_FULL_PLAYER,
    fullPlayerOpenings: 0,
    openFullPlayer: () =>
      setState(({ isFullPlayerOpen, fullPlayerOpenings }) => ({
        isFullPlayerOpen: true,
        fullPlayerWaitsOver: null,
        fullPlayerOpenings: fullPlayerOpenings + (isFullPlayerOpen ? 0 : 1),
      })),
    closeFullPlayer: () => setState(() => CLOSED_FULL_PLAYER),
    coverFullPlayer: (openedOver) =>
      setState(() => ({ isFullPlayerOpen: false, fullPlayerWaitsOver: openedOver })),
    uncoverFullPlayer: () => setState(() => ({ isFullPlayerOpen: true, fullPlayerWaitsOver: null })),
  };
}
