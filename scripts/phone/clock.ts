import type { AppFunction, AppValue, Engine } from './engine';

interface Timer {
  run: () => void;
  due: number;
  /** How often it comes again; null for one that comes once. */
  everyMs: number | null;
  handle?: ReturnType<typeof setTimeout>;
}

const FRAME_MS = 16;

/** The app's clock and its timers, which stand still while nobody looks at the app (`JavaTimerManager.kt`). */
export class Clock {
  readonly #timers = new Map<number, Timer>();
  #next = 1;
  #aheadMs = 0;
  #isStopped = false;

  constructor(engine: Engine) {
    const set = (run: AppFunction, ms: number, args: AppValue[], isRepeated: boolean) =>
      this.#start(() => engine.call(run, ...args), Number(ms) || 0, isRepeated);
    const clear = (id: number) => this.#clear(id);
    const { Date: AppDate } = engine.global;
    Object.assign(engine.global, {
      setTimeout: (run: AppFunction, ms: number, ...args: AppValue[]) => set(run, ms, args, false),
      setInterval: (run: AppFunction, ms: number, ...args: AppValue[]) => set(run, ms, args, true),
      requestAnimationFrame: (run: AppFunction) =>
        this.#start(() => engine.call(run, performance.now()), FRAME_MS, false),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
      nativePerformanceNow: () => performance.now(),
      Date: new Proxy(AppDate, {
        construct: (Target, args) => (args.length > 0 ? new Target(...args) : new Target(this.now())),
        apply: () => new AppDate(this.now()).toString(),
        get: (Target, name) => (name === 'now' ? this.now : Target[name]),
      }),
    });
  }

  now = (): number => Date.now() + this.#aheadMs;

  /** Is something due soon that comes once, such as a search that waits for the end of typing? */
  isSomethingDueWithin(ms: number): boolean {
    const end = this.now() + ms;
    if (this.#isStopped) return false;
    return [...this.#timers.values()].some(({ everyMs, due }) => everyMs === null && due <= end);
  }

  stop(): void {
    this.#isStopped = true;
    for (const { handle } of this.#timers.values()) clearTimeout(handle);
  }

  go(): void {
    this.#isStopped = false;
    for (const [id, timer] of this.#timers) this.#arm(id, timer);
  }

  /** So much time passes. With `isAsleep` the phone sleeps: its clock goes on, the app's timers don't. */
  pass(ms: number, isAsleep: boolean): void {
    this.#aheadMs += ms;
    for (const [id, timer] of this.#timers) {
      if (isAsleep) timer.due += ms;
      if (!this.#isStopped) this.#arm(id, timer);
    }
  }

  end(): void {
    this.stop();
    this.#timers.clear();
  }

  #start(run: () => void, ms: number, isRepeated: boolean): number {
    const id = this.#next++;
    const timer: Timer = { run, due: this.now() + ms, everyMs: isRepeated ? Math.max(ms, 1) : null };
    this.#timers.set(id, timer);
    if (!this.#isStopped) this.#arm(id, timer);
    return id;
  }

  #arm(id: number, timer: Timer): void {
    clearTimeout(timer.handle);
    timer.handle = setTimeout(() => this.#fire(id, timer), Math.max(timer.due - this.now(), 0));
  }

  #fire(id: number, timer: Timer): void {
    if (this.#isStopped || !this.#timers.has(id)) return;
    if (timer.everyMs === null) {
      this.#timers.delete(id);
    } else {
      timer.due = this.now() + timer.everyMs;
      this.#arm(id, timer);
    }
    timer.run();
  }

  #clear(id: number): void {
    clearTimeout(this.#timers.get(id)?.handle);
    this.#timers.delete(id);
  }
}
