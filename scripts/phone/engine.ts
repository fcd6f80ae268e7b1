import { constants, createContext } from 'node:vm';

// biome-ignore lint/suspicious/noExplicitAny: what the app's own JavaScript holds has no types here
export type AppValue = any;
export type AppFunction = (...args: AppValue[]) => AppValue;

/**
 * The app's JavaScript: a world of its own, with the globals that the phone's engine has and nothing of Node's. What
 * native code hands over is copied into it, as on the phone, so that it has the app's own `Object`, `Promise` and `Error`.
 */
export class Engine {
  readonly global: AppValue = createContext(constants.DONT_CONTEXTIFY);
  #hasEnded = false;
  /** Gives an object of a native class the form that the app knows. */
  adopt: (value: object) => AppValue = (value) => value;

  constructor(private readonly onError: (error: unknown) => void) {
    const { global } = this;
    delete global.WebAssembly;
    Object.assign(global, {
      global,
      window: global,
      self: global,
      HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
      btoa: this.native(btoa),
      atob: this.native(atob),
      TextEncoder: this.#textEncoder(),
    });
  }

  /** Calls a function of the app. What it throws is told as an error that nobody caught. */
  call(call: AppFunction, ...args: unknown[]): AppValue {
    if (this.#hasEnded) return;
    try {
      return call(...args.map((value) => this.toApp(value)));
    } catch (error) {
      this.onError(error);
    }
  }

  end(): void {
    this.#hasEnded = true;
  }

  /** A function for the app that runs here. */
  native(run: AppFunction): AppFunction {
    const engine = this;
    return function (this: unknown, ...args) {
      try {
        return engine.toApp(run.apply(this, args));
      } catch (error) {
        throw engine.toApp(error);
      }
    };
  }

  toApp(value: unknown): AppValue {
    if (typeof value !== 'object' || value === null) return value;
    const { Promise: AppPromise, Object: AppObject, Uint8Array: AppBytes, Error: AppError } = this.global;
    if (value instanceof Promise) {
      // Nobody is there any more for what comes after the end.
      const tell = (settle: AppFunction) => (result: unknown) => {
        if (!this.#hasEnded) settle(this.toApp(result));
      };
      return new AppPromise((resolve: AppFunction, reject: AppFunction) =>
        value.then(tell(resolve), tell(reject)),
      );
    }
    if (value instanceof Error) {
      return AppObject.assign(new AppError(value.message), { ...value, stack: value.stack });
    }
    if (value instanceof Uint8Array) return new AppBytes(value);
    if (value instanceof ArrayBuffer) return new AppBytes(new Uint8Array(value)).buffer;
    if (Array.isArray(value)) return this.global.Array.from(value, (item: unknown) => this.toApp(item));
    if (Object.getPrototypeOf(value) !== Object.prototype) return this.adopt(value);
    const copy = new AppObject();
    for (const [name, part] of Object.entries(value)) copy[name] = this.toApp(part);
    return copy;
  }

  #textEncoder() {
    const encoder = new TextEncoder();
    const encode = this.native((text = '') => encoder.encode(text));
    return class {
      encoding = 'utf-8';
      encode = encode;
    };
  }
}
