import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

interface ViewConfig {
  validAttributes: Record<string, true>;
  directEventTypes: Record<string, { registrationName: string }>;
}

/** What a native module offers, by its own source. */
export interface KotlinModule {
  functions: Set<string>;
  classes: Set<string>;
  /** By the view's name, and the first one also by "". */
  views: Map<string, ViewConfig>;
}

let modules: Map<string, KotlinModule> | undefined;

/** The Expo modules that a build for Android holds, by name: those of the installed packages, and our own. */
export function readKotlinModules(): Map<string, KotlinModule> {
  modules ??= new Map(kotlinFiles().flatMap((file) => readModule(readFileSync(file, 'utf8'))));
  return modules;
}

let sentOnce: boolean | undefined;

/** Does our own code keep OkHttp from sending again what carries something? */
export function isSentOnce(): boolean {
  sentOnce ??= kotlinFiles()
    .filter((file) => file.startsWith('modules'))
    .map((file) => readFileSync(file, 'utf8'))
    .some((source) => source.includes('setOkHttpClientFactory') && source.includes('isOneShot() = true'));
  return sentOnce;
}

function kotlinFiles(): string[] {
  const packages = readdirSync('node_modules').filter((name) => name.startsWith('expo'));
  return [...packages.map((name) => join('node_modules', name)), join('modules', 'phone-media')]
    .map((folder) => join(folder, 'android', 'src', 'main'))
    .filter((folder) => existsSync(folder))
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .filter((file) => file.endsWith('.kt'))
        .map((file) => join(folder, file)),
    );
}

const captures = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].flatMap(([, found]) => found ?? []);

function readModule(source: string): [string, KotlinModule][] {
  const definition = source.indexOf('ModuleDefinition {');
  const name = /\bName\((?:"(\w+)"|(\w+))\)/.exec(source.slice(definition));
  if (definition < 0 || !name) return [];
  const constant = new RegExp(`val ${name[2]}(?:: String)? = "(\\w+)"`).exec(source)?.[1];
  return [
    [
      name[1] ?? constant ?? '',
      {
        functions: new Set(captures(withoutParts(source), /Function(?:<[^>]*>)?\(\s*"(\w+)"/g)),
        classes: new Set(
          [...source.matchAll(/\bClass(?:<(\w+)>)?(?:\((?:"(\w+)"|(\w+)::class))?/g)].map(
            ([, type, name, classOf]) => name ?? classOf ?? type ?? '',
          ),
        ),
        views: readViews(source),
      },
    ],
  ];
}

/** Without its classes and views, whose functions aren't the module's. */
const withoutParts = (source: string): string =>
  source.replaceAll(/^( +)(?:Class|View)[(<][\s\S]*?^\1\}/gm, '');

function readViews(source: string): Map<string, ViewConfig> {
  const views = new Map<string, ViewConfig>();
  const [, ...parts] = source.split(/\n\s*View\((\w+)::class/);
  for (let index = 0; index < parts.length; index += 2) {
    const [className = '', body = ''] = parts.slice(index, index + 2);
    const grouped = captures(body, /\bProp(?:Group|s)\(([^)]*)\)/g).flatMap((list) =>
      captures(list, /"(\w+)"/g),
    );
    const events = captures(body, /\bEvents\(([^)]*)\)/g).flatMap((list) => captures(list, /"(\w+)"/g));
    const props = [...captures(body, /\bProp\("(\w+)"/g), ...grouped];
    const config: ViewConfig = {
      // Views that share their properties declare them in a function beside the definition.
      validAttributes: Object.fromEntries(
        (props.length > 0 ? props : captures(source, /\bProp\("(\w+)"/g)).map((prop) => [prop, true]),
      ),
      directEventTypes: Object.fromEntries(
        events.map((event) => [event.replace(/^on/, 'top'), { registrationName: event }]),
      ),
    };
    views.set(className, config);
    const name = /\bName\("(\w+)"\)/.exec(body)?.[1];
    if (name) views.set(name, config);
    if (index === 0) views.set('', config);
  }
  return views;
}
