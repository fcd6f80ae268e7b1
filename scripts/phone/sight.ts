import type { RunningApp } from './runningApp';
import type { ViewNode, ViewPath } from './screen';

/** What something is called: its label, its whole text or its placeholder. */
export type Name = string | RegExp;

export const matches = (name: Name, value: unknown): boolean =>
  typeof value === 'string' && (name instanceof RegExp ? name.test(value) : value === name);

const isText = ({ view }: ViewNode): boolean => view === 'RCTText';
export const isField = ({ view }: ViewNode): boolean => view.includes('TextInput');
/** A press goes through what `pointerEvents` takes out of its way. */
export const takesFingers = (path: ViewPath): boolean =>
  !path.some(
    ({ props }, index) => props.pointerEvents === 'none' || (index > 0 && props.pointerEvents === 'box-only'),
  );
export const isWindow = ({ view }: ViewNode): boolean => view === 'RCTModalHostView';

const textOf = (node: ViewNode): string => node.props.text ?? node.children.map(textOf).join('');

/** What a person sees: hidden views, covered screens and what lies behind a window are left out. */
export class Sight {
  constructor(private readonly app: RunningApp) {}

  /** All that is seen, in the order in which it is drawn. */
  paths(): ViewPath[] {
    const seen: ViewPath[] = [];
    const look = (path: ViewPath) => {
      const [node] = path;
      if (this.#isHidden(node)) return;
      seen.push(path);
      for (const child of this.#uncovered(node)) look([child, ...path]);
    };
    for (const view of this.app.screen.views(this.app.surface)) look([view]);
    const window = seen.findLast(([node]) => isWindow(node))?.[0];
    return window ? seen.filter((path) => path.includes(window)) : seen;
  }

  /** The one drawn last, which lies on top. */
  find(name: Name, where: (path: ViewPath) => boolean = () => true): ViewPath | undefined {
    const isCalled = (node: ViewNode) =>
      matches(name, node.props.accessibilityLabel) ||
      matches(name, node.props.placeholder) ||
      (isText(node) && matches(name, textOf(node)));
    return this.paths().findLast((path) => isCalled(path[0]) && where(path));
  }

  /** The window that lies on top, if there is one. */
  window(): ViewNode | undefined {
    return this.paths().find(([node]) => isWindow(node))?.[0];
  }

  /** What can be read, and the labels of what can't: "Feed | <Go back> | [Message: Hello]". */
  text(): string {
    return this.paths()
      .flatMap(([node, parent]) => {
        const { accessibilityLabel: label, placeholder, text } = node.props;
        if (isField(node)) return `[${label ?? placeholder ?? ''}: ${text ?? ''}]`;
        if (isText(node) && !(parent && isText(parent))) return textOf(node);
        return label && !node.children.some((child) => textOf(child)) ? `<${label}>` : [];
      })
      .join(' | ');
  }

  #isHidden(node: ViewNode): boolean {
    const { display, opacity, importantForAccessibility } = this.app.screen.propsOf(node);
    return display === 'none' || opacity === 0 || importantForAccessibility === 'no-hide-descendants';
  }

  /** Of a stack of screens only the last one is seen, and what lies under a see-through one. */
  #uncovered({ view, children }: ViewNode): ViewNode[] {
    if (view !== 'RNSScreenStack') return children;
    const top = children.findLastIndex(({ props }) => !/transparent/i.test(props.stackPresentation ?? ''));
    return children.slice(Math.max(top, 0));
  }
}
