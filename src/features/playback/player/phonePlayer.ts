import { messageOf } from '#/core/api/messageOf';
import type { MusicPlayer } from '#/platform/musicPlayer';
import { useSoundStore } from '../soundStore';

export type PhonePlayer = ReturnType<typeof createPhonePlayer>;

/** Made and set up when there is something to play. After a failure the next song tries again. */
export function createPhonePlayer(makePlayer: () => MusicPlayer, isLoop: () => boolean) {
  let player: MusicPlayer | undefined;
  let isReady: Promise<MusicPlayer> | undefined;
  let lastChange: Promise<unknown> = Promise.resolve();

  function getReadyPlayer(): Promise<MusicPlayer> {
    isReady ??= setUp().catch((error: unknown) => {
      isReady = undefined;
      throw error;
    });
    return isReady;
  }

  async function setUp(): Promise<MusicPlayer> {
    player ??= makePlayer();
    await player.setUp();
    // It may still hold what an app played that has ended.
    await player.clear();
    await player.setVolume(useSoundStore.getState().isMuted ? 0 : 1);
    await player.repeatTrack(isLoop());
    return player;
  }

  /** One change of the queue at a time. Nobody waits here for the network. */
  function inTurn<Result>(change: (player: MusicPlayer) => Promise<Result>): Promise<Result> {
    const result = lastChange.then(getReadyPlayer).then(change);
    lastChange = result.catch(() => {});
    return result;
  }

  async function clear() {
    if (isReady) await inTurn((ready) => ready.clear()).catch(logFailure);
  }

  useSoundStore.subscribe(({ isMuted }) => {
    player?.setVolume(isMuted ? 0 : 1).catch(logFailure);
  });

  return {
    inTurn,
    clear,
    /** For what can't wait for its turn. There is none before the first song. */
    get player() {
      return player;
    },
  };
}

export function logFailure(error: unknown) {
  console.error('The music player failed:', messageOf(error));
}
