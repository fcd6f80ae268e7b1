import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { Script } from 'node:vm';
import { getConfig } from 'expo/config';
import { androidScript } from '../bundle';

/**
 * Animations and gestures run on a thread of their own on a phone, with a second engine. Here their package takes the half
 * that it has for browsers, in which everything runs in one place; what an animation sets goes to the drawn views.
 */
const IN_ONE_PLACE: [from: string | RegExp, to: string][] = [
  ['var SHOULD_BE_USE_WEB = IS_JEST || IS_WEB || IS_WINDOWS;', 'var SHOULD_BE_USE_WEB = true;'],
  [
    'function scheduleOnUI(worklet, ...args) {',
    'function scheduleOnUI(worklet, ...args) { return void queueMicrotask(() => worklet(...args));',
  ],
  [
    'var _updatePropsJS = (updates, viewRef, isAnimatedProps) => {',
    'var _updatePropsJS = (updates, viewRef, isAnimatedProps) => { return globalThis.__animateView(viewRef, updates);',
  ],
  [
    'function createSerializable(value, shouldPersistRemote = false, depth = 0) {',
    'function createSerializable(value, shouldPersistRemote = false, depth = 0) { return value;',
  ],
  // Each function that is made for that thread is looked at.
  [/^ +(\w+)\.__initData = _worklet_\w+;$/gm, '$& globalThis.__checkWorklet($1);'],
  // Their gestures are known by themselves, as no events reach that thread.
  ['get shouldUseReanimated() {', 'get shouldUseReanimated() { globalThis.__meetGesture(this);'],
  // Transitions of styles: the view has its new look at once.
  [
    /throw new \(require\(_dependencyMap\[\d+\]\)\.ReanimatedError\)\('`?\w+`? is not available in JSReanimated\.'\);/g,
    '',
  ],
];

const FILE_NAME = 'app.js';

let script: Script | undefined;

/** The app as it is built for Android, read once for all phones. */
export function loadAppBundle(): Script {
  script ??= readBundle();
  return script;
}

let config: string | undefined;

/** What a build keeps of `app.config.ts` for the app to read. */
export function getAppConfig(): string {
  config ??= JSON.stringify(getConfig('.', { isPublicConfig: true }).exp);
  return config;
}

function readBundle(): Script {
  const source = IN_ONE_PLACE.reduce(
    (text, [from, to]) => {
      const changed = text.replace(from, to);
      if (changed === text) throw new Error(`The animation packages have changed: "${from}" isn't there.`);
      return changed;
    },
    readFileSync(androidScript(), 'utf8'),
  );
  return new Script(source, { filename: FILE_NAME });
}

let sources: SourceMap | undefined;

/** Names the source files in a stack that tells of lines of the bundle. */
export function nameSources(stack: string): string {
  return stack.replaceAll(/app\.js:(\d+):(\d+)/g, (place, line, column) => {
    sources ??= new SourceMap(JSON.parse(readFileSync(`${androidScript()}.map`, 'utf8')));
    const entry = sources.findEntry(Number(line) - 1, Number(column));
    return 'originalSource' in entry
      ? `${entry.originalSource.replace(/^\//, '')}:${entry.originalLine + 1}`
      : place;
  });
}
