import { Disk } from './disk';
import type { ChosenFile } from './modules/pickers';

export interface Permission {
  status: 'granted' | 'denied' | 'undetermined';
  granted: boolean;
  canAskAgain: boolean;
  expires: 'never';
}

export const permission = (status: Permission['status'], canAskAgain = true): Permission => ({
  status,
  granted: status === 'granted',
  canAskAgain,
  expires: 'never',
});

export type Asked = 'notifications' | 'camera' | 'microphone' | 'position';

/** Who has refused so often isn't asked any more. */
const MOST_QUESTIONS = 2;

/** What a push or a notification of the app's carries. */
export interface Notification {
  id: string;
  title?: string;
  message?: string;
  data?: Record<string, unknown>;
  sentAt?: number;
}

/** What the phone is and remembers. It outlives the app, which may end and start again. */
export class Handset {
  language = 'en-GB';
  colorScheme: 'light' | 'dark' = 'light';
  prefersReducedMotion = true;
  hasScreenReader = false;
  hasBrowser = true;
  timezone = 'Europe/Copenhagen';
  isOnline = true;

  /** What is kept for the app: encrypted, in the clear, and as files. */
  readonly secureStorage = new Map<string, string>();
  readonly storage = new Map<string, string>();
  readonly disk = new Disk();

  /** Before anybody is asked, Android says "denied" of notifications, as none are shown (`NotificationPermissionsModule.kt`). */
  readonly permissions: Record<Asked, Permission> = {
    notifications: permission('denied'),
    camera: permission('undetermined'),
    microphone: permission('undetermined'),
    position: permission('undetermined'),
  };
  /** Does the person say yes when the system asks? */
  saysYes = true;
  position = { latitude: 55.6761, longitude: 12.5683 };
  /** What Google's service gives out for pushes; null where the phone has none. */
  pushToken: string | null = null;
  /** What stands in the system's list of notifications. */
  readonly notifications: Notification[] = [];
  clipboard = '';
  /** What the person chooses in the next pickers, one after the other. */
  readonly choices: ChosenFile[][] = [];
  /** How long the phone copies a chosen picture or video, after its picker has closed: seconds for a long video. */
  copyingMs = 0;
  /** How long each song, sound and video lasts. */
  mediaSeconds = 12;

  readonly #refusals = new Map<Asked, number>();

  /** What the app is told may come from another phone: the system itself knows whom it has asked. */
  stillAsks(asked: Asked): boolean {
    return !this.permissions[asked].granted && (this.#refusals.get(asked) ?? 0) < MOST_QUESTIONS;
  }

  /** The system asks. */
  answer(asked: Asked): void {
    if (this.saysYes) this.permissions[asked] = permission('granted');
    else this.refuse(asked, (this.#refusals.get(asked) ?? 0) + 1);
  }

  refuse(asked: Asked, times = MOST_QUESTIONS): void {
    this.#refusals.set(asked, times);
    this.permissions[asked] = permission('denied', times < MOST_QUESTIONS);
  }
}
