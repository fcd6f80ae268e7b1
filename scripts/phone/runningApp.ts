import { animationGlobals } from './animations';
import { loadAppBundle, nameSources } from './appBundle';
import { Clock } from './clock';
import { Connections } from './connections';
import { type AppValue, Engine } from './engine';
import { ExpoGlobal } from './exposed';
import { Gestures } from './gestures';
import type { Asked, Handset, Permission } from './handset';
import { AudioFocus } from './modules/audioFocus';
import { Music } from './modules/music';
import { Notifications } from './modules/notifications';
import { Sounds } from './modules/sounds';
import type { VideoPlayer } from './modules/videos';
import { expoModules, reactNativeModules } from './nativeModules';
import { rendererScheduler } from './rendererScheduler';
import { Screen } from './screen';
import type { Intent, Task } from './task';

export interface Start {
  handset: Handset;
  /** What the app must know of its back end. */
  settings: object;
  task: Task;
  /** What opens the app, after what its activity was made with first. */
  intents: Intent[];
}

export interface NativeCall {
  /** Such as "ExpoClipboard.setStringAsync". */
  name: string;
  args: AppValue[];
}

/** A question of the system's own, with up to three buttons. */
export interface Dialog {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
  cancelable: boolean;
  tell: (action: string, button?: number) => void;
}

/** The number of the first surface on which the app draws; each new activity has another one. */
const FIRST_SURFACE = 11;
/** How long a question of the system or a picker lies over the app. */
const OVER_THE_APP_MS = 50;

/** The app while it runs: its engine, what it draws, and the native side that answers it. */
export class RunningApp {
  readonly handset: Handset;
  readonly connections: Connections;
  readonly engine = new Engine((error) => this.report('Nobody caught', error));
  readonly clock = new Clock(this.engine);
  readonly screen = new Screen(this.engine);
  readonly gestures = new Gestures(this);
  readonly focus = new AudioFocus(this);
  readonly videos = new Set<VideoPlayer>();
  readonly music: Music;
  readonly sounds: Sounds;
  readonly notifications: Notifications;
  /** What went wrong, and what was logged as an error. */
  readonly faults: string[] = [];
  /** What the app has asked of the phone. */
  readonly calls: NativeCall[] = [];
  /** Functions for the thread of animations that call what isn't there. */
  readonly misplaced = new Map<unknown, string>();
  readonly dialogs: Dialog[] = [];
  /** The web page that lies over the app. */
  page: string | null = null;
  readonly task: Task;
  surface = FIRST_SURFACE;
  state: 'active' | 'background' = 'active';
  /** Otherwise Android freezes the app soon after it was left. */
  hasTimeForUploads = false;

  #ownColorScheme: 'light' | 'dark' | null = null;
  #isHeadlessTaskOn = false;
  #hasEnded = false;
  readonly #callable: Record<string, () => AppValue> = {};
  readonly #expo: ExpoGlobal;
  readonly #leaving: (() => void)[] = [];
  readonly #returning: (() => void)[] = [];

  constructor({ handset, settings, task, intents }: Start) {
    this.handset = handset;
    this.connections = new Connections(handset);
    this.task = task;
    this.notifications = new Notifications(this, intents);
    this.music = new Music(this);
    this.sounds = new Sounds(this);
    this.#expo = new ExpoGlobal(this, expoModules(this));
    this.engine.adopt = (value) => this.#expo.adopt(value);
    this.#fillGlobals(settings);
    this.engine.call(() => loadAppBundle().runInContext(this.engine.global));
  }

  /** Android shows the activity. */
  draw(): void {
    const parameters = { rootTag: this.surface, initialProps: {}, fabric: true };
    this.#call('AppRegistry', 'runApplication', 'main', parameters);
  }

  /** The process is gone, with all that it was doing. */
  end(): void {
    this.#hasEnded = true;
    this.engine.end();
    this.clock.end();
    this.connections.end();
  }

  /** Native work that comes a little later, also while the app's own timers stand still. Answers with how to call it off. */
  later(ms: number, run: () => void): () => void {
    const timer = setTimeout(() => {
      if (!this.#hasEnded) run();
    }, ms);
    return () => clearTimeout(timer);
  }

  report(what: string, error?: unknown): void {
    const { stack = String(error) } = (error ?? {}) as Partial<Error>;
    this.faults.push(nameSources(error === undefined ? what : `${what}: ${stack}`));
  }

  note(name: string, args: AppValue[]): void {
    this.calls.push({ name, args });
  }

  /** What the app gets of an answer. A function notes its calls. */
  expose(name: string, answer: unknown): AppValue {
    if (typeof answer !== 'function') return this.engine.toApp(answer);
    return this.engine.native((...args) => {
      // What is left of an app that has ended still runs a little, but reaches nothing any more.
      if (this.#hasEnded) return new Promise(() => {});
      this.note(name, args);
      return answer(...args);
    });
  }

  /** An event of React Native's own modules. */
  emit(event: string, body?: unknown): void {
    this.#call('RCTDeviceEventEmitter', 'emit', event, body);
  }

  /** An event of an Expo module. */
  emitFrom(module: string, event: string, body?: unknown): void {
    this.#expo.getModule(module).emit(event, body);
  }

  onLeave(run: () => void): void {
    this.#leaving.push(run);
  }

  onReturn(run: () => void): void {
    this.#returning.push(run);
  }

  /** Something else is in front: another app, a question of the system, the lock. */
  leave(): void {
    if (this.state === 'background') return;
    for (const run of this.#leaving) run();
    this.state = 'background';
    this.emit('appStateDidChange', { app_state: 'background' });
    this.#runTimers();
  }

  comeBack(): void {
    this.page = null;
    if (this.state === 'active') return;
    for (const run of this.#returning) run();
    this.state = 'active';
    this.#runTimers();
    this.emit('appStateDidChange', { app_state: 'active' });
  }

  /** Something of the system lies over the app for a moment. */
  async lieOver(): Promise<void> {
    this.leave();
    await new Promise<void>((resolve) => this.later(OVER_THE_APP_MS, resolve));
    this.comeBack();
  }

  async ask(asked: Asked): Promise<Permission> {
    const { handset } = this;
    if (handset.stillAsks(asked)) {
      await this.lieOver();
      handset.answer(asked);
    }
    return handset.permissions[asked];
  }

  /** Is an answer or a video on its way? */
  get isBusy(): boolean {
    return this.connections.isBusy || [...this.videos].some(({ status }) => status === 'loading');
  }

  /** Timers go on behind other apps only while a task is on, as for music. */
  setHeadlessTask(isOn: boolean): void {
    this.#isHeadlessTaskOn = isOn;
    this.#runTimers();
  }

  get networkState(): object {
    const { isOnline } = this.handset;
    return { type: isOnline ? 'WIFI' : 'NONE', isConnected: isOnline, isInternetReachable: isOnline };
  }

  get colorScheme(): 'light' | 'dark' {
    return this.#ownColorScheme ?? this.handset.colorScheme;
  }

  /** The app's own choice, over the phone's. */
  setColorScheme(scheme: string): void {
    const before = this.colorScheme;
    this.#ownColorScheme = scheme === 'light' || scheme === 'dark' ? scheme : null;
    if (this.colorScheme !== before) {
      this.later(1, () => this.emit('appearanceChanged', { colorScheme: this.colorScheme }));
    }
  }

  openPage(page: string): void {
    this.page = page;
    this.later(1, () => this.leave());
  }

  /** Android ends the activity. The app's JavaScript lives on, without anything to draw on. */
  endActivity(): void {
    this.leave();
    this.engine.call(this.engine.global.RN$stopSurface, this.surface);
    this.screen.clear(this.surface);
  }

  /** Whoever still listens in the app is told of the intents, before the new activity listens. */
  renewActivity([old, brought]: Intent[]): void {
    this.endActivity();
    this.surface += 10;
    if (old?.tapped) this.notifications.tap(old.tapped);
    this.draw();
    if (brought) this.takeIntent(brought);
    this.comeBack();
  }

  /** `onNewIntent`, which comes before the activity is in front. */
  takeIntent({ link, tapped }: Intent): void {
    if (link) {
      this.emit('url', { url: link });
      this.emitFrom('ExpoLinking', 'onURLReceived', { url: link });
    }
    if (tapped) this.notifications.tap(tapped);
  }

  #runTimers(): void {
    if (this.state === 'active' || this.#isHeadlessTaskOn) this.clock.go();
    else this.clock.stop();
  }

  #call(module: string, name: string, ...args: unknown[]): void {
    const callable = this.#callable[module]?.();
    this.engine.call((...parts: AppValue[]) => callable[name](...parts), ...args);
  }

  #fillGlobals(settings: object): void {
    const { engine } = this;
    const answers = reactNativeModules(this);
    const modules: Record<string, AppValue> = {};
    const getModule = (name: string) => {
      const answer = answers[name];
      if (!answer) return null;
      modules[name] ??= Object.fromEntries(
        Object.entries(answer).map(([part, value]) => [part, this.expose(`${name}.${part}`, value)]),
      );
      return modules[name];
    };
    Object.assign(engine.global, {
      __TOLVENRIK_SETTINGS__: engine.toApp(settings),
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, getCallable: () => AppValue) => {
        this.#callable[name] = getCallable;
      },
      RN$LegacyInterop_UIManager_getConstants: () => engine.toApp({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => engine.toApp([]),
      __turboModuleProxy: getModule,
      nativeModuleProxy: new Proxy({}, { get: (_target, name) => getModule(String(name)) }),
      // Errors come through ExceptionsManager, too, and say more there.
      nativeLoggingHook: () => {},
      nativeRuntimeScheduler: rendererScheduler(engine),
      expo: this.#expo.toApp(),
      ...animationGlobals(this),
    });
  }
}
