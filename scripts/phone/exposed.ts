/*
 * Stands in for the native side of Expo: the app looks up a module by name and gets an object
 * filled with what the answers hold. The Kotlin sources decide which modules exist and which
 * functions they have, while the answers decide what those do. A module is built at its first
 * lookup and kept, so later lookups give the same object. Native classes reach the app through a
 * wrapping constructor that notes calls and refuses objects already released, and objects made
 * natively are moved onto that wrapper's prototype.
 */
import type { AppFunction, AppValue } from './engine';
import { type KotlinModule, readKotlinModules } from './kotlin';
import type { RunningApp } from './runningApp';

/**
 * What a native module answers: constants, functions, and classes that extend `SharedObject`. Functions get what the app
 * gives them, and may answer with a promise or throw.
 */
export type Answers = Record<string, unknown>;

/** An object of the app's that lives on the native side: a player, a file, a recorder. */
export class SharedObject {
  readonly #listeners = new Map<string, Set<AppFunction>>();
  #isReleased = false;

  constructor(protected readonly app: RunningApp) {}

  addListener(event: string, listener: AppFunction): { remove: () => void } {
    const listeners = this.#listeners.get(event) ?? new Set();
    this.#listeners.set(event, listeners.add(listener));
    return { remove: () => listeners.delete(listener) };
  }

  removeListener(event: string, listener: AppFunction): void {
    this.#listeners.get(event)?.delete(listener);
  }

  removeAllListeners(event: string): void {
    this.#listeners.delete(event);
  }

  listenerCount(event: string): number {
    return this.#listeners.get(event)?.size ?? 0;
  }

  emit(event: string, ...body: unknown[]): void {
    // Goes over a copy, so a listener that removes itself or adds another doesn't change this
    // round.
    for (const listener of [...(this.#listeners.get(event) ?? [])]) this.app.engine.call(listener, ...body);
  }

  release(): void {
    if (this.#isReleased) return;
    // Set before `onRelease`, so a second release from in there does nothing.
    this.#isReleased = true;
    this.onRelease();
  }

  get isReleased(): boolean {
    return this.#isReleased;
  }

  protected onRelease(): void {}
}

type NativeClass = new (app: RunningApp, ...args: AppValue[]) => SharedObject;

/** What the app finds as `globalThis.expo`: every Expo module that a build for Android holds. */
export class ExpoGlobal {
  readonly #kotlin = readKotlinModules();
  readonly #classes = new Map<unknown, AppValue>();
  readonly #modules = new Map<string, AppValue>();
  readonly #SharedObject: AppValue;

  constructor(
    private readonly app: RunningApp,
    private readonly answers: Record<string, Answers>,
  ) {
    // The base has to come first, as the prototypes of the other native classes are linked to its
    // prototype.
    this.#SharedObject = this.#exposeClass('', SharedObject);
    for (const name of Object.keys(answers)) {
      if (!this.#kotlin.has(name)) throw new Error(`No package brings the native module ${name} any more.`);
    }
  }

  toApp(): AppValue {
    const { engine } = this.app;
    const names = [...this.#kotlin.keys()];
    const SharedObject = this.#SharedObject;
    return {
      modules: new Proxy(engine.toApp({}), {
        get: (_target, name) => this.getModule(String(name)),
        has: (_target, name) => this.#kotlin.has(String(name)),
        ownKeys: () => names,
        // Proxy rules demand `configurable` here, since the target lacks these keys; without
        // `enumerable`, `Object.keys` would come back empty.
        getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
      }),
      EventEmitter: SharedObject,
      NativeModule: SharedObject,
      SharedObject,
      SharedRef: SharedObject,
      expoModulesCoreVersion: engine.toApp({ version: '56.0.0', major: 56, minor: 0, patch: 0 }),
      uuidv4: () => crypto.randomUUID(),
      getViewConfig: (module: string, view = '') =>
        engine.toApp(this.#kotlin.get(module)?.views.get(view) ?? null),
    };
  }

  getModule(name: string): AppValue {
    const source = this.#kotlin.get(name);
    if (!source) return undefined;
    const known = this.#modules.get(name);
    if (known) return known;
    const module = new this.#SharedObject();
    // Some packages only listen to a module that has it.
    module.__expo_module_name__ = name;
    this.#modules.set(name, module);
    this.#fill(module, name, source, this.answers[name] ?? {});
    return module;
  }

  /** An object that was made on the native side gets the class that the app knows. */
  adopt(value: object): AppValue {
    // Instances built by the wrapper have it as their constructor, which isn't a key here, so they
    // come back unchanged, as do those of classes not exposed yet. Private fields sit on the
    // object itself and outlast the change of prototype.
    const Exposed = this.#classes.get(value.constructor);
    return Exposed ? Object.setPrototypeOf(value, Exposed.prototype) : value;
  }

  /**
   * Everything the source declares first gets a function that only reports; the answers then
   * replace those they cover, so the order of the two loops matters.
   */
  #fill(module: AppValue, name: string, source: KotlinModule, answers: Answers): void {
    const { app } = this;
    for (const part of [...source.functions, ...source.classes]) {
      // A class is made with it, too.
      module[part] = function lacking() {
        app.report(`Nobody answers ${name}.${part} yet: see scripts/phone/nativeModules.ts`);
      };
    }
    for (const [part, answer] of Object.entries(answers)) {
      if (isNativeClass(answer)) {
        module[part] = this.#exposeClass(`${name}.${part}`, answer);
      } else {
        if (typeof answer === 'function' && !source.functions.has(part)) {
          app.report(`${name} has no function ${part} any more: see scripts/phone/nativeModules.ts`);
        }
        module[part] = this.app.expose(`${name}.${part}`, answer);
      }
    }
  }

  /** The app's side of a native class. As Expo's, it throws when it is used after its release. */
  #exposeClass(name: string, Native: NativeClass): AppValue {
    const { app } = this;
    function Exposed(...args: AppValue[]) {
      if (name) app.note(name, args);
      // Native builds the object, but `new.target` gives the prototype, so a class the app derives
      // keeps its own methods. Called without `new`, it falls back to Exposed.
      return Reflect.construct(Native, [app, ...args], new.target ?? Exposed);
    }
    this.#classes.set(Native, Exposed);
    const { prototype } = Exposed;
    const isBase = Native === SharedObject;
    if (!isBase) Object.setPrototypeOf(prototype, this.#SharedObject.prototype);

    const expose = (part: string, run: AppFunction | undefined, isCall: boolean) =>
      run &&
      app.engine.native(function (this: SharedObject, ...args) {
        // `isReleased` is itself a wrapped getter of the base; without the exemption for the base,
        // this check would call itself without end.
        if (!isBase && this.isReleased) {
          throw new Error(`${name}.${part}: Cannot use shared object that was already released`);
        }
        if (!isBase && isCall) app.note(`${name}.${part}`, args);
        return run.apply(this, args);
      });
    // Only Native's own members are copied; those of `SharedObject` come through the prototype
    // chain.
    for (const [part, { value, get, set }] of Object.entries(
      Object.getOwnPropertyDescriptors(Native.prototype),
    )) {
      if (part === 'constructor') continue;
      if (part === 'onRelease') {
        // Left unwrapped: `release` has already set the flag when it calls this, so a wrapped one
        // would throw.
        prototype[part] = value;
        continue;
      }
      Object.defineProperty(prototype, part, {
        configurable: true,
        ...(value
          ? { writable: true, value: expose(part, value, true) }
          : { get: expose(part, get, false), set: expose(part, set, false) }),
      });
    }
    return Exposed;
  }
}

const isNativeClass = (value: unknown): value is NativeClass =>
  typeof value === 'function' && value.prototype instanceof SharedObject;
