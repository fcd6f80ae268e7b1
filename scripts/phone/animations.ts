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
  __animateView: (view: AppValue, props: AppValue) => {
    const drawn = view?.getAnimatableRef?.() ?? view;
    const tag = drawn?.__nativeTag ?? drawn?._nativeTag;
    if (tag !== undefined) app.screen.animate(tag, props);
  },
});

const versionOf = (name: string): string => require(`${name}/package.json`).version;
