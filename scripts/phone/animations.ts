import type { AppValue } from './engine';
import type { RunningApp } from './runningApp';

/** Something that can be called and read in any way, and does nothing. */
const NOTHING: AppValue = new Proxy(() => {}, {
  get: (_target, name) => {
    if (name === Symbol.toPrimitive) return () => 0;
    if (name === 'getStaticFeatureFlag') return () => false;
    return typeof name === 'symbol' || name === 'then' ? undefined : NOTHING;
  },
  apply: () => ({}),
  construct: () => ({}),
});

/** What the packages for animations look for at their start. See appBundle.ts for how they run. */
export const animationGlobals = (app: RunningApp) => ({
  _WORKLET: false,
  _WORKLETS_VERSION_CPP: versionOf('react-native-worklets'),
  _REANIMATED_VERSION_CPP: versionOf('react-native-reanimated'),
  _REANIMATED_IS_REDUCED_MOTION: app.handset.prefersReducedMotion,
  _getAnimationTimestamp: () => performance.now(),
  __workletsModuleProxy: NOTHING,
  __reanimatedModuleProxy: NOTHING,
  __checkWorklet: (worklet: AppValue) => checkWorklet(app, worklet),
  __meetGesture: (gesture: AppValue) => {
    app.gestures.meet(gesture);
    if (gesture.config.runOnJS)
      for (const handler of Object.values(gesture.handlers)) app.misplaced.delete(handler);
  },
  __animateView: (view: AppValue, props: AppValue) => {
    const drawn = view?.getAnimatableRef?.() ?? view;
    const tag = drawn?.__nativeTag ?? drawn?._nativeTag;
    if (tag !== undefined) app.screen.animate(tag, props);
  },
});

/** Packages know where they are, and have their names in those of their functions. */
const OF_PACKAGE = /^function (?:\w+_)?(?:reactNative\w+|[Gg]orhom|expo\w+)_/;

/** A function for the thread of animations may call only its like there: any other one ends the app on a phone. */
function checkWorklet(app: RunningApp, worklet: AppValue): void {
  const { code }: { code: string } = worklet.__initData;
  if (OF_PACKAGE.test(code)) return;
  for (const [name, value] of Object.entries<AppValue>(worklet.__closure)) {
    const isCalled = new RegExp(`(?:^|[^.\\w$])${name.replaceAll('$', '\\$')}\\(`).test(code);
    if (isCalled && typeof value === 'function' && !value.__workletHash) {
      const [, caller] = /^function (\w+)/.exec(code) ?? [];
      app.misplaced.set(worklet, `${caller} calls ${name} on the thread of animations, which is no worklet`);
    }
  }
}

const versionOf = (name: string): string => require(`${name}/package.json`).version;
