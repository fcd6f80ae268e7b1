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

  /** The gestures that hang on a view, by their number. */
  on(node: ViewNode): [number, Gesture][] {
    return [...this.#gestures].filter(([, { view }]) => view === node.tag);
  }

  /** A finger makes a gesture on a view: it comes, moves and goes. */
  perform(tag: number, { x = 0, y = 0 }: Movement = {}): void {
    const { undetermined, began, active, end } = STATE;
    this.#tell(tag, 0, 0, began, undetermined);
    this.#tell(tag, 0, 0, active, began);
    for (const part of [0.5, 1]) this.#tell(tag, x * part, y * part, active);
    this.#tell(tag, x, y, end, active);
  }

  #tell(handlerTag: number, x: number, y: number, state: number, oldState?: number): void {
    this.app.emit(oldState === undefined ? 'onGestureHandlerEvent' : 'onGestureHandlerStateChange', {
      handlerTag,
      state,
      ...(oldState !== undefined && { oldState }),
      x,
      y,
      absoluteX: x,
      absoluteY: y,
      translationX: x,
      translationY: y,
      velocityX: 0,
      velocityY: 0,
      numberOfPointers: 1,
    });
  }
}
