import type { AppValue } from './engine';
import type { Answers } from './exposed';
import type { RunningApp } from './runningApp';
import type { ViewNode } from './screen';

interface Gesture {
  /** Such as "PanGestureHandler". */
  name: string;
  config: Record<string, AppValue>;
  view?: number;
}

export interface Movement {
  x?: number;
  y?: number;
}

/** As the gesture package counts them. */
const STATE = { undetermined: 0, began: 2, active: 4, end: 5 };

/** What the gesture package watches on Android's side: which gesture hangs on which view. */
export class Gestures {
  readonly #gestures = new Map<number, Gesture>();
  /** The app's own side of them. */
  readonly #known = new Map<number, AppValue>();

  constructor(private readonly app: RunningApp) {}

  readonly answers: Answers = {
    install: () => true,
    createGestureHandler: (name: string, tag: number, config: AppValue) => {
      this.#gestures.set(tag, { name, config: { ...config } });
    },
    updateGestureHandler: (tag: number, config: AppValue) => {
      const gesture = this.#gestures.get(tag);
      if (gesture) gesture.config = { ...gesture.config, ...config };
    },
    attachGestureHandler: (tag: number, view: number) => {
      const gesture = this.#gestures.get(tag);
      if (gesture) gesture.view = view;
    },
    dropGestureHandler: (tag: number) => {
      this.#gestures.delete(tag);
    },
    flushOperations: () => {},
    handleSetJSResponder: () => {},
    handleClearJSResponder: () => {},
  };

  meet(gesture: AppValue): void {
    this.#known.set(gesture.handlerTag, gesture);
  }

  /** The gestures that hang on a view, by their number. */
  on(node: ViewNode): [number, Gesture][] {
    return [...this.#gestures].filter(
      ([, { view, config }]) => view === node.tag && config.enabled !== false,
    );
  }

  /** A finger makes a gesture on a view: it comes, moves and goes. */
  perform(tag: number, movement: Movement = {}): void {
    const known = this.#known.get(tag);
    if (known && !known.config.runOnJS) this.#run(known.handlers, movement);
    else this.#tellAll(tag, movement);
  }

  /** Where the gesture's functions run on the thread of animations, they are called as there. */
  #run(handlers: AppValue, movement: Movement): void {
    const { engine } = this.app;
    const call = (name: string, part: number, ...more: unknown[]) => {
      if (handlers[name]) engine.call(handlers[name], describe(movement, part), ...more);
    };
    call('onBegin', 0);
    call('onStart', 0);
    for (const part of [0.5, 1]) call('onUpdate', part);
    call('onEnd', 1, true);
    call('onFinalize', 1, true);
  }

  #tellAll(handlerTag: number, movement: Movement): void {
    const { undetermined, began, active, end } = STATE;
    const change = (state: number, oldState: number, part: number) =>
      this.app.emit('onGestureHandlerStateChange', {
        handlerTag,
        state,
        oldState,
        ...describe(movement, part),
      });
    change(began, undetermined, 0);
    change(active, began, 0);
    for (const part of [0.5, 1]) {
      this.app.emit('onGestureHandlerEvent', { handlerTag, state: active, ...describe(movement, part) });
    }
    change(end, active, 1);
  }
}

/** The finger after so much of its way. */
const describe = ({ x = 0, y = 0 }: Movement, part: number) => ({
  x: x * part,
  y: y * part,
  absoluteX: x * part,
  absoluteY: y * part,
  translationX: x * part,
  translationY: y * part,
  velocityX: 0,
  velocityY: 0,
  scale: 1,
  numberOfPointers: 1,
});
