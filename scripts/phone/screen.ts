import type { AppFunction, AppValue, Engine } from './engine';

/** A view of Android's, as React Native asks for it. Each change makes a new one with the same tag. */
export interface ViewNode {
  tag: number;
  /** Such as "RCTView" or "RNSScreen". */
  view: string;
  props: Record<string, AppValue>;
  children: ViewNode[];
  /** React's own record of it, to which events go. */
  instance: AppValue;
}

/** A view and all that holds it, from the inside out. */
export type ViewPath = readonly [ViewNode, ...ViewNode[]];

export const WINDOW = { width: 390, height: 844 };
export const INSETS = { top: 24, left: 0, right: 0, bottom: 24 };

/** There is no layout: each view that asks for its size hears this one, so that long lists draw a few rows. */
const ANY_VIEW = { x: 0, y: 0, width: WINDOW.width, height: 300 };
const WHOLE_WINDOW = { x: 0, y: 0, ...WINDOW };

const PRIORITIES = {
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_ContinuousEventPriority: 8,
  unstable_IdleEventPriority: 268435456,
};

/** What is drawn: the renderer builds a tree of views, and hears what happens to them. */
export class Screen {
  /** The trees by the number of their surface: a new activity draws a new one. */
  readonly #surfaces = new Map<number, ViewNode[]>();
  /** What animations have set, past React, by the view's tag. */
  readonly #animated = new Map<number, Record<string, AppValue>>();
  readonly #known = new Set<number>();
  #tell: AppFunction = () => {};
  /** When the tree has changed last. */
  changedAt = performance.now();
  /** Where code has sent the screen reader last. */
  readFrom: ViewNode | null = null;
  /** A view is there for the first time. */
  onNewView: (node: ViewNode) => void = () => {};
  /** Code asks something of a view, as `field.focus()` does. */
  onCommand: (node: ViewNode, command: string) => void = () => {};

  constructor(private readonly engine: Engine) {
    engine.global.nativeFabricUIManager = this.#renderer();
  }

  /** The views of a surface, from the bottom to the top. */
  views(surface: number): ViewNode[] {
    return this.#surfaces.get(surface) ?? [];
  }

  clear(surface: number): void {
    this.#surfaces.delete(surface);
    this.#known.clear();
  }

  /** What Android tells of a view, such as "topTouchStart". */
  tell(node: ViewNode, event: string, body: object = {}): void {
    this.engine.call(this.#tell, node.instance, event, { target: node.tag, ...body });
  }

  animate(tag: number, props: Record<string, AppValue>): void {
    this.#animated.set(tag, { ...this.#animated.get(tag), ...props });
  }

  /** The properties that a view has right now, animated ones included. */
  propsOf = (node: ViewNode): Record<string, AppValue> => ({
    ...node.props,
    ...this.#animated.get(node.tag),
  });

  #renderer() {
    const measured = (frame: typeof WHOLE_WINDOW) => [frame.x, frame.y, frame.width, frame.height];
    return {
      ...PRIORITIES,
      unstable_getCurrentEventPriority: () => PRIORITIES.unstable_DefaultEventPriority,
      registerEventHandler: (tell: AppFunction) => {
        this.#tell = tell;
      },
      createNode: (
        tag: number,
        view: string,
        _surface: number,
        props: AppValue,
        instance: AppValue,
      ): ViewNode => ({
        tag,
        view,
        props: props ?? {},
        children: [],
        instance,
      }),
      cloneNode: (node: ViewNode): ViewNode => ({ ...node }),
      cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []): ViewNode => ({
        ...node,
        children: [...children],
      }),
      cloneNodeWithNewProps: (node: ViewNode, props: AppValue): ViewNode => ({
        ...node,
        props: { ...node.props, ...props },
      }),
      cloneNodeWithNewChildrenAndProps: (node: ViewNode, first: AppValue, second: AppValue): ViewNode => {
        const [children, props] = Array.isArray(first) ? [first, second] : [second, first];
        return { ...node, children: [...(children ?? [])], props: { ...node.props, ...props } };
      },
      createChildSet: () => [],
      appendChild: (node: ViewNode, child: ViewNode) => {
        node.children.push(child);
        return node;
      },
      appendChildToSet: (children: ViewNode[], child: ViewNode) => {
        children.push(child);
      },
      completeRoot: (surface: number, views: ViewNode[]) => {
        this.#surfaces.set(surface, views);
        this.changedAt = performance.now();
        for (const view of views) this.#greet(view);
      },
      measure: (_node: ViewNode, tell: AppFunction) => tell(...measured(WHOLE_WINDOW), 0, 0),
      measureInWindow: (_node: ViewNode, tell: AppFunction) => tell(...measured(WHOLE_WINDOW)),
      measureLayout: (_node: ViewNode, _other: ViewNode, _fail: AppFunction, tell: AppFunction) =>
        tell(...measured(WHOLE_WINDOW)),
      getBoundingClientRect: () => this.engine.toApp(measured(WHOLE_WINDOW)),
      dispatchCommand: (node: ViewNode, command: string) => this.onCommand(node, command),
      setNativeProps: (node: ViewNode, props: AppValue) => this.animate(node.tag, props),
      findShadowNodeByTag_DEPRECATED: (tag: number) => this.#find(tag),
      findNodeAtPoint: () => {},
      sendAccessibilityEvent: (node: ViewNode, event: string) => {
        if (event === 'focus') this.readFrom = node;
      },
      setIsJSResponder: () => {},
      configureNextLayoutAnimation: () => {},
    };
  }

  #find(tag: number): ViewNode | null {
    const search = (nodes: ViewNode[]): ViewNode | null => {
      for (const node of nodes) {
        const found = node.tag === tag ? node : search(node.children);
        if (found) return found;
      }
      return null;
    };
    return search([...this.#surfaces.values()].flat());
  }

  /** Tells new views what Android would tell them by itself: their size, and the window's edges. */
  #greet(node: ViewNode): void {
    if (!this.#known.has(node.tag)) {
      this.#known.add(node.tag);
      if (node.view === 'RNCSafeAreaProvider') {
        setImmediate(() => this.tell(node, 'topInsetsChange', { insets: INSETS, frame: WHOLE_WINDOW }));
      }
      if (node.props.onLayout) setImmediate(() => this.tell(node, 'topLayout', { layout: ANY_VIEW }));
      this.onNewView(node);
    }
    for (const child of node.children) this.#greet(child);
  }
}
