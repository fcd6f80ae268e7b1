import { execFileSync } from 'node:child_process';
import { getConfig } from 'expo/config';
import type { ExportedConfig } from 'expo/config-plugins';
import type { Notification } from './handset';

const TEMPLATE = 'node_modules/expo/template.tgz';
const SOURCE = 'package/android/app/src/main/java/com/helloworld/MainActivity.kt';

/** What brings somebody to the app: a link or a pressed notification; neither where it is opened by its icon. */
export interface Intent {
  link?: string;
  tapped?: Notification;
}

/** What our activity does with its intents. */
export interface IntentHabits {
  /** Is the old one forgotten when the system has ended the activity? */
  forgetsAfterEnd: boolean;
  /** And when Back has, and the app is opened from the list of open apps? */
  forgetsInHistory: boolean;
  keepsNew: boolean;
}

let habits: Promise<IntentHabits> | undefined;

/** By the source that `app.config.ts` gives to a build. */
export function readIntentHabits(): Promise<IntentHabits> {
  habits ??= readMainActivity().then((source) => {
    const [, beforeStart = ''] = /fun onCreate\(([\s\S]*?)super\.onCreate/.exec(source) ?? [];
    const forgets = beforeStart.includes('intent = Intent()');
    return {
      forgetsAfterEnd: forgets && beforeStart.includes('savedInstanceState != null'),
      forgetsInHistory: forgets && beforeStart.includes('FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY'),
      keepsNew: /fun onNewIntent\([^}]*setIntent\(intent\)/.test(source),
    };
  });
  return habits;
}

async function readMainActivity(): Promise<string> {
  const config: ExportedConfig = getConfig('.', { isModdedConfig: true }).exp;
  const contents = execFileSync('tar', ['-xzOf', TEMPLATE, SOURCE], { encoding: 'utf8' });
  const changed = await config.mods?.android?.mainActivity?.({
    ...config,
    modRawConfig: config,
    modRequest: {
      projectRoot: '.',
      platformProjectRoot: 'android',
      platform: 'android',
      modName: 'mainActivity',
      introspect: true,
    },
    modResults: { path: SOURCE, language: 'kt', contents },
  });
  return changed?.modResults.contents ?? contents;
}

/**
 * The app's place among the open ones. It outlives the app and its activity, and Android hands the intent with which it began
 * to each activity that it makes anew.
 */
export class Task {
  #first: Intent | null = null;
  #current: Intent = {};

  constructor(private readonly habits: IntentHabits) {}

  /** The link in the activity's intent, for whoever asks. */
  get link(): string | null {
    return this.#current.link ?? null;
  }

  /** Android makes an activity. Answers with the intents that reach it before the app runs: the latest comes last. */
  open(brought?: Intent, { isFromHistory = false } = {}): Intent[] {
    const { forgetsAfterEnd, forgetsInHistory } = this.habits;
    if (!this.#first) {
      this.#first = this.#current = brought ?? {};
      return [this.#current];
    }
    this.#current = (isFromHistory ? forgetsInHistory : forgetsAfterEnd) ? {} : this.#first;
    const old = this.#current;
    if (!brought) return [old];
    this.bring(brought);
    return [old, brought];
  }

  /** To an activity that is there. */
  bring(intent: Intent): void {
    if (this.habits.keepsNew) this.#current = intent;
  }

  /** It is swiped out of the list of open apps. */
  end(): void {
    this.#first = null;
  }
}
