import type { AppValue } from './engine';
import type { RunningApp } from './runningApp';
import type { ViewNode, ViewPath } from './screen';

const OF_PACKAGES =
  /^(?:View|Text|Image|Expo|Context|Provider|Animated|ScrollView|Virtualized|CellRenderer|Wrap$|Gesture|BottomSheet(?:\w*(?:Component|Provider))?$)/;

type Check = (path: ViewPath, app: RunningApp) => string[];

/** What a browser draws or does, and Android doesn't. Looks at all that is drawn now, and names each fault once. */
export function findDrawnFaults(app: RunningApp): string[] {
  const faults = new Set(app.misplaced.values());
  const look = (path: ViewPath) => {
    for (const check of [findLostStyles, findListsBehindGestures, findPressesThatEndOnText]) {
      for (const fault of check(path, app)) faults.add(`${fault} (${componentsOf(path[0]).join(' in ')})`);
    }
    for (const child of path[0].children) look([child, ...path]);
  };
  for (const view of app.screen.views(app.surface)) look([view]);
  return [...faults];
}

const flatten = (style: AppValue): Record<string, AppValue> => {
  if (Array.isArray(style)) return Object.assign({}, ...style.map(flatten));
  return typeof style === 'object' && style !== null && !style.viewDescriptors ? style : {};
};

/** What else changes how a view looks, or hides it from a screen reader. */
const LOOKS = /^(?:backgroundColor|tintColor|opacity|border\w+|aria-hidden)$/;

/** A style that our side gives to a view, and that doesn't arrive there. */
const findLostStyles: Check = ([node]) => {
  const { view, props, instance } = node;
  // Covered screens are hidden by the system.
  if (view === 'RNSScreen') return [];
  // React keeps two records of a view: while it draws anew, what only one of them has isn't there yet.
  const records = [instance, instance?.alternate].filter((record) => record?.stateNode?.node === node);
  const [given = [], before = given] = records.map(({ memoizedProps }) => looksOf(memoizedProps));
  return given
    .filter((name) => before.includes(name) && !(name in props))
    .filter((name) => name !== 'aria-hidden' || props.importantForAccessibility !== 'no-hide-descendants')
    .map((name) => `${view} loses ${name}`);
};

function looksOf(given: Record<string, AppValue>): string[] {
  const looks = Object.entries(given).filter(([name, value]) => LOOKS.test(name) && value !== false);
  return [...looks, ...Object.entries(flatten(given.style))]
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name]) => name);
}

/** A list in a view whose pan gesture takes the finger first: it can't be scrolled. */
const findListsBehindGestures: Check = ([node, ...around], { gestures }) => {
  const has = (view: ViewNode, name: string) =>
    gestures.on(view).some(([, gesture]) => gesture.name === name);
  if (!/ScrollView$/.test(node.view) || has(node, 'NativeViewGestureHandler')) return [];
  return around.some((view) => has(view, 'PanGestureHandler'))
    ? [`A gesture takes the finger from ${node.view}`]
    : [];
};

/**
 * Android heeds `pointerEvents: 'none'` on views only: a text or picture that has it keeps the press from a button that
 * lies below it.
 */
const findPressesThatEndOnText: Check = ([node, ...around]) => {
  if (node.props.pointerEvents !== 'none' || /^(RCTView|RNS)/.test(node.view)) return [];
  for (const [index, parent] of around.entries()) {
    if (takesPresses(parent)) return [];
    const below = parent.children.slice(0, parent.children.indexOf(around[index - 1] ?? node));
    if (below.some(holdsButton)) return [`A press ends on ${node.view}, over a button`];
    if (parent.props.overflow === 'hidden') return [];
  }
  return [];
};

const takesPresses = ({ props }: ViewNode): boolean => Boolean(props.accessible && props.onResponderRelease);
/** One that fills its parent. */
const holdsButton = (node: ViewNode): boolean =>
  (takesPresses(node) && node.props.position === 'absolute') || node.children.some(holdsButton);

/** The names of the components around it, from the inside out. */
function componentsOf({ instance }: ViewNode): string[] {
  const names = new Set<string>();
  for (let fiber = instance?.return; fiber && names.size < 7; fiber = fiber.return) {
    const { type } = fiber;
    const name = type?.displayName ?? type?.name ?? type?.render?.name;
    if (typeof type !== 'string' && name && !OF_PACKAGES.test(name)) names.add(name);
  }
  return [...names];
}
