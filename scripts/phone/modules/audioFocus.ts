import type { RunningApp } from '../runningApp';

export type FocusChange = 'LOSS' | 'LOSS_TRANSIENT' | 'GAIN';

interface Holder {
  name: string;
  hear: (change: FocusChange) => void;
}

const CALL = 'call';

/** Who may be heard: the system gives the sound to one after the other, and tells whoever is pushed aside a little later. */
export class AudioFocus {
  readonly #holders: Holder[] = [];

  constructor(private readonly app: RunningApp) {}

  /** For good, or only for a moment: then the one before gets it back. Answers whether the sound was given. */
  request(name: string, isForGood: boolean, hear: Holder['hear'] = () => {}): boolean {
    const last = this.#holders.at(-1);
    if (last?.name === name) return true;
    if (last?.name === CALL) return false;
    this.#remove(name);
    for (const holder of isForGood ? this.#holders.splice(0) : this.#holders.slice(-1)) {
      this.app.later(1, () => holder.hear(isForGood ? 'LOSS' : 'LOSS_TRANSIENT'));
    }
    this.#holders.push({ name, hear });
    return true;
  }

  abandon(name: string): void {
    const wasLast = this.#holders.at(-1)?.name === name;
    this.#remove(name);
    const next = this.#holders.at(-1);
    if (wasLast && next) this.app.later(1, () => next.hear('GAIN'));
  }

  /** Somebody calls, or hangs up. */
  setCall(isOn: boolean): void {
    if (isOn) this.request(CALL, false);
    else this.abandon(CALL);
  }

  #remove(name: string): void {
    const place = this.#holders.findIndex((holder) => holder.name === name);
    if (place >= 0) this.#holders.splice(place, 1);
  }
}
