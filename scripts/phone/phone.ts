import type { Visit } from '../../e2e/app';
import { findDrawnFaults } from './drawnFaults';
import type { AppValue } from './engine';
import type { Movement } from './gestures';
import { type Asked, Handset, type Notification, permission } from './handset';
import type { ChosenFile } from './modules/pickers';
import { type NativeCall, RunningApp } from './runningApp';
import { type ViewNode, type ViewPath, WINDOW } from './screen';
import { isField, isWindow, matches, type Name, Sight, takesFingers } from './sight';
import { type Intent, type IntentHabits, Task } from './task';

export interface Start extends Pick<Visit, 'step' | 'path' | 'language' | 'colorScheme' | 'reducedMotion'> {
  /** What the app must know of its back end. */
  settings: object;
  intentHabits: IntentHabits;
  /** Who is signed in. */
  session?: object;
  /** Has the person allowed notifications? Left out: nobody was asked. Copied: nobody was, but on their former phone. */
  notifications?: 'granted' | 'refused' | 'copied';
  /** The notification whose press starts the app. */
  tapped?: Notification;
}

/** What the system ends of an app behind others: all of it, or only its activity. */
type Ended = 'app' | 'activity';

const LINK = 'rudurivudivi://';
export const KEYBOARD_HEIGHT = 300;
const PATIENCE_MS = 12_000;
const LOOK_MS = 25;
/** Buttons ignore a second press within 400 ms, and what has just appeared takes none for a moment. */
const BETWEEN_PRESSES_MS = 450;
const LONG_PRESS_MS = 700;
/** At rest, nothing was drawn for so long, and nothing is due so soon. */
const QUIET_MS = 120;
const SOON_MS = 400;

/** The document database's client logs it as an error. */
const DATABASE_IS_OFFLINE = /Could not reach Cloud Firestore backend/;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** A phone with the app on it, and what a person does with it. They wait for what they look for. */
export class Phone {
  readonly handset = new Handset();
  readonly #settings: object;
  readonly #task: Task;
  #app: RunningApp;
  #pressedAt = 0;
  #typed = 0;
  #field: ViewNode | null = null;
  #isKeyboardShown = false;
  readonly #expected: RegExp[] = [];
  readonly #drawnFaults = new Set<string>();

  constructor({ settings, intentHabits, session, step, path = '/', tapped, ...person }: Start) {
    const { handset } = this;
    this.#settings = settings;
    this.#task = new Task(intentHabits);
    handset.language = person.language ?? handset.language;
    handset.colorScheme = person.colorScheme ?? handset.colorScheme;
    handset.prefersReducedMotion = person.reducedMotion !== 'no-preference';
    if (person.notifications === 'granted') handset.permissions.notifications = permission('granted');
    if (person.notifications === 'refused') handset.refuse('notifications');
    if (person.notifications === 'copied') handset.permissions.notifications = permission('denied', false);
    const keep = (name: string, state: object) =>
      handset.secureStorage.set(name, JSON.stringify({ state, version: 0 }));
    if (session) keep('tolvenrik.session', { session });
    if (step) keep('tolvenrik.onboarding', { currentStep: step });
    this.#app = this.#launch({ link: path === '/' ? undefined : toLink(path), tapped });
  }

  /** What is heard and seen of players, recorders and the lock screen. */
  get music() {
    return this.#app.music;
  }

  /** Whether the app may go on for long once somebody has left it. */
  get hasTimeForUploads(): boolean {
    return this.#app.hasTimeForUploads;
  }

  /** What is heard right now, and whether the microphone listens. */
  get heard(): string[] {
    const { music, videos, sounds } = this.#app;
    return [
      ...(music.playing === null ? [] : [music.playing]),
      ...[...videos].filter(({ playing, muted }) => playing && !muted).map(() => 'a video'),
      ...[...sounds.players].filter(({ playing }) => playing).map(() => 'a sound'),
      ...[...sounds.recorders].filter(({ isRecording }) => isRecording).map(() => 'the microphone'),
    ];
  }

  /** When something was drawn last, by `performance.now()`. */
  get drawnAt(): number {
    return this.#app.screen.changedAt;
  }

  /** Errors that nobody caught or that were logged, without those that were expected. */
  get faults(): string[] {
    return this.#app.faults.filter((fault) => !this.#expected.some((pattern) => pattern.test(fault)));
  }

  /** What was drawn and wouldn't hold on a phone: at each press and rest, and now. */
  get drawnFaults(): string[] {
    this.#lookAtDrawing();
    return [...this.#drawnFaults];
  }

  /** The road brings this error about, and the app is right to log it. */
  expectFault(pattern: RegExp): void {
    this.#expected.push(pattern);
  }

  /** What the app has asked of native modules: `calls('ExpoHaptics.impactAsync')`, or `calls(/^ExpoVideo/)`. */
  calls(name: Name): NativeCall[] {
    return this.#app.calls.filter((call) => matches(name, call.name));
  }

  /** What can be read right now, from top to bottom. */
  text(): string {
    return this.#sight.text();
  }

  /** Waits until something of this name is seen: a label, a whole text or a placeholder. */
  see(name: Name): Promise<ViewPath> {
    return this.#waitFor(`"${name}" to be seen`, () => this.#sight.find(name));
  }

  async seeNo(name: Name): Promise<void> {
    await this.#waitFor(`"${name}" to be gone`, () => !this.#sight.find(name));
  }

  /** Waits until nothing is drawn, asked for or about to happen any more. */
  async rest(): Promise<void> {
    const app = this.#app;
    await this.#waitFor(
      'the app to come to rest',
      () =>
        performance.now() - app.screen.changedAt > QUIET_MS &&
        !app.isBusy &&
        !app.clock.isSomethingDueWithin(SOON_MS),
    );
    this.#lookAtDrawing();
  }

  async press(name: Name): Promise<void> {
    const path = await this.#reach(name);
    if (isField(path[0])) this.#focus(path[0]);
    else await this.#touch(path, 0);
  }

  /** A long press. */
  async hold(name: Name): Promise<void> {
    await this.#touch(await this.#reach(name), LONG_PRESS_MS);
  }

  /** Where the screen reader was sent last, by its label. */
  get readFrom(): string | undefined {
    return this.#app.screen.readFrom?.props.accessibilityLabel;
  }

  /** What the app has let the screen reader say, besides what it reads by itself. */
  get announced(): string[] {
    return this.calls('AccessibilityInfo.announceForAccessibility').map(({ args }) => args[0]);
  }

  /** What the screen reader says of something: its name, and whether it is chosen. */
  async hear(name: Name): Promise<string> {
    const path = await this.see(name);
    const { props } = path.find((node) => node.props.accessible) ?? path[0];
    const { accessibilityLabel, accessibilityValue, accessibilityState } = props;
    return [accessibilityLabel, accessibilityValue?.text, accessibilityState?.selected && 'selected']
      .filter(Boolean)
      .join(', ');
  }

  /** With the screen reader: a press on what it reads. Unlike a finger's, it doesn't begin with a touch. */
  async click(name: Name): Promise<void> {
    const path = await this.#reach(name);
    this.#app.screen.tell(path.find(({ props }) => props.focusable) ?? path[0], 'topClick');
  }

  /** With the screen reader: one of the actions that it offers for something. */
  async perform(action: string, name: Name): Promise<void> {
    const offers = ({ props }: ViewNode) =>
      props.accessibilityActions?.find(({ label }: AppValue) => label === action);
    const node = (await this.see(name)).find(offers);
    if (!node) throw new Error(`Nothing offers "${action}" for "${name}".`);
    this.#app.screen.tell(node, 'topAccessibilityAction', { actionName: offers(node).name });
  }

  /** A finger drags something along, by so many points. */
  async drag(name: Name, movement: Movement): Promise<void> {
    const { gestures } = this.#app;
    const drags = (await this.see(name)).flatMap((node) =>
      gestures.on(node).filter(([, gesture]) => gesture.name === 'PanGestureHandler'),
    );
    if (!drags[0]) throw new Error(`"${name}" can't be dragged.`);
    gestures.perform(drags[0][0], movement);
  }

  /** A finger scrolls the list or form around something. */
  async scroll(name: Name): Promise<void> {
    const list = (await this.see(name)).find(({ view }) => view.includes('ScrollView'));
    if (!list) throw new Error(`Nothing scrolls around "${name}".`);
    this.#app.screen.tell(list, 'topScrollBeginDrag', { contentOffset: { x: 0, y: 0 } });
  }

  /** Puts the cursor into a field, which brings the keyboard, and writes this in place of what stood there. */
  async type(name: Name, text: string): Promise<void> {
    const [field] = await this.#waitFor(
      `the field "${name}"`,
      () => this.#isInFront && this.#sight.find(name, ([node]) => isField(node)),
    );
    this.#focus(field);
    this.#typed += 1;
    this.#app.screen.tell(field, 'topChange', { text, eventCount: this.#typed });
  }

  /** The system's Back: a dialog hears it first, then the keyboard, the top window, and the app. Answers whether it was left. */
  async back(): Promise<boolean> {
    const { dialogs, screen } = this.#app;
    const window = this.#sight.window();
    await this.#pause();
    if (dialogs.length > 0) {
      if (dialogs.at(-1)?.cancelable) dialogs.pop()?.tell('dismissed');
    } else if (this.#isKeyboardShown) this.hideKeyboard();
    else if (window) screen.tell(window, 'topRequestClose');
    else this.#app.emit('hardwareBackPress');
    return this.#app.state === 'background';
  }

  get isKeyboardShown(): boolean {
    return this.#isKeyboardShown;
  }

  hideKeyboard(): void {
    this.#setKeyboard(false);
  }

  /** A press on a button of the system's own dialog. */
  async answer(button: string): Promise<void> {
    const { dialogs } = this.#app;
    const dialog = await this.#waitFor(`a dialog with "${button}"`, () =>
      dialogs.find((asked) => Object.values(asked).includes(button)),
    );
    const codes = {
      [dialog.buttonPositive ?? '']: -1,
      [dialog.buttonNegative ?? '']: -2,
      [dialog.buttonNeutral ?? '']: -3,
    };
    dialogs.splice(dialogs.indexOf(dialog), 1);
    dialog.tell('buttonClicked', codes[button]);
  }

  /** The person will choose these files in the next picker, or take them with the camera. */
  willChoose(...files: ChosenFile[]): void {
    this.handset.choices.push(files);
  }

  /**
   * On the web page that the app has opened: a press on one of its choices, which may lead back to the app. The system may
   * have ended it behind the page, or only its activity.
   */
  async choose(name: Name, ended?: Ended): Promise<void> {
    const headers = { Connection: 'close' };
    const page = await fetch(await this.#waitFor('a web page', () => this.#app.page), { headers });
    if (ended === 'activity') this.#app.endActivity();
    const offered = [...(await page.text()).matchAll(/ value="([^"]+)"/g)].map(([, value = '']) => value);
    const choice = offered.find((value) => matches(name, value));
    if (!choice) throw new Error(`The page offers no ${name}, but ${offered.join(', ')}`);
    const next = await fetch(page.url, { method: 'POST', headers, body: new URLSearchParams({ choice }) });
    const found = /(?:com\.tolvenrik\.app|rudurivudivi):[^"'<\s\\]*/.exec(await next.text())?.[0];
    const address = found?.replaceAll(/&(?:amp|#38);/g, '&');
    if (!address) return;
    if (ended) this.#startAnew(ended, { link: address });
    else this.openLink(address);
  }

  /** Closes the web page and is back in the app. */
  async closePage(): Promise<void> {
    await this.#waitFor('a web page', () => this.#app.page);
    this.comeBack();
  }

  /** Goes to another app, or locks the phone. */
  leave(): void {
    this.#app.leave();
  }

  comeBack(): void {
    this.#app.comeBack();
  }

  /** A link that another app or a web page opens while ours runs. */
  openLink(link: string): void {
    this.#bring({ link });
  }

  receivePush(push: Notification): void {
    this.#app.notifications.receive(push);
  }

  /** A press on a notification in the system's list. */
  tapNotification(notification: Notification): void {
    this.#bring({ tapped: notification });
  }

  /** The system has ended the app; now it is opened again, by its icon, a link or a notification. */
  restart({ path, tapped, ended = 'app' }: Pick<Start, 'path' | 'tapped'> & { ended?: Ended } = {}): void {
    this.#startAnew(ended, path || tapped ? { link: path && toLink(path), tapped } : undefined);
  }

  /**
   * From the list of open apps, after Back has led out of it (Android ends the activity of an app that a link or a push has
   * opened), or by its icon, after it was swiped away.
   */
  reopen(): void {
    this.#app.renewActivity(this.#task.open(undefined, { isFromHistory: true }));
  }

  /** Out of the list of open apps, while music plays or files go up: only for that, the app's process lives on. */
  swipeAway(): void {
    this.music.end();
    this.#app.endActivity();
    this.#task.end();
  }

  /** In the phone's settings. */
  setScreenReader(isOn: boolean): void {
    this.handset.hasScreenReader = isOn;
    this.#app.emit('touchExplorationDidChange', isOn);
  }

  /** In the phone's settings. */
  allow(asked: Asked): void {
    this.handset.permissions[asked] = permission('granted');
  }

  setOnline(isOnline: boolean): void {
    this.handset.isOnline = isOnline;
    if (!isOnline) {
      this.expectFault(DATABASE_IS_OFFLINE);
      this.#app.connections.break();
    }
    this.#app.emitFrom('ExpoNetwork', 'onNetworkStateChanged', this.#app.networkState);
  }

  /** So much time passes; with `isAsleep` the phone sleeps, and the app's timers with it. */
  passTime(ms: number, { isAsleep = false } = {}): void {
    this.#app.clock.pass(ms, isAsleep);
  }

  /** Music pauses by itself, and the app hears of it. */
  pullOutHeadphones(): void {
    this.music.player.pause();
    this.#app.emitFrom('PhoneSound', 'headphonesGone');
  }

  setCall(isOn: boolean): void {
    this.#app.focus.setCall(isOn);
  }

  end(): void {
    this.#app.end();
    this.handset.disk.end();
  }

  /** Fingers reach the app only there. */
  get #isInFront(): boolean {
    return this.#app.state === 'active';
  }

  get #sight(): Sight {
    return new Sight(this.#app);
  }

  /** It is told before the return. */
  #bring(intent: Intent): void {
    this.#task.bring(intent);
    this.#app.takeIntent(intent);
    this.comeBack();
  }

  #startAnew(ended: Ended, intent?: Intent): void {
    if (ended === 'activity') {
      this.#app.renewActivity(this.#task.open(intent));
      return;
    }
    this.#lookAtDrawing();
    this.#app.end();
    this.#field = null;
    this.#isKeyboardShown = false;
    this.#app = this.#launch(intent);
  }

  #launch(intent?: Intent): RunningApp {
    const app = new RunningApp({
      handset: this.handset,
      settings: this.#settings,
      task: this.#task,
      intents: this.#task.open(intent),
    });
    // What comes in front takes the keyboard away.
    app.onLeave(() => this.#setKeyboard(false));
    app.screen.onNewView = (node) => {
      if (isWindow(node)) this.#setKeyboard(false);
      if (node.props.autoFocus) app.later(1, () => this.#focus(node));
    };
    app.screen.onCommand = (node, command) => {
      if (!isField(node)) return;
      if (command === 'focus') app.later(1, () => this.#focus(node));
      if (command === 'blur') app.later(1, () => this.#blur(node));
    };
    app.draw();
    return app;
  }

  async #waitFor<T>(what: string, look: () => T | undefined | null | false): Promise<T> {
    const end = performance.now() + PATIENCE_MS;
    while (performance.now() < end) {
      const found = look();
      if (found) return found;
      await wait(LOOK_MS);
    }
    throw new Error(`Waited in vain for ${what}. Seen: ${this.text()}\n${this.faults.join('\n')}`);
  }

  /** What is there for a finger, once it takes presses. */
  async #reach(name: Name): Promise<ViewPath> {
    const find = () => {
      const path = this.#isInFront && this.#sight.find(name, takesFingers);
      if (!path) return undefined;
      return path.some(({ props }) => props.accessibilityState?.disabled) ? undefined : path;
    };
    const path = await this.#waitFor(`"${name}" to take a press`, find);
    await this.#pause();
    this.#lookAtDrawing();
    return find() ?? path;
  }

  #lookAtDrawing(): void {
    for (const fault of findDrawnFaults(this.#app)) this.#drawnFaults.add(fault);
  }

  async #pause(): Promise<void> {
    await wait(Math.max(this.#pressedAt + BETWEEN_PRESSES_MS - performance.now(), 0));
    this.#pressedAt = performance.now();
  }

  async #touch([node, ...around]: ViewPath, heldMs: number): Promise<void> {
    const { screen, gestures } = this.#app;
    const place = { pageX: WINDOW.width / 2, pageY: WINDOW.height / 2, locationX: 10, locationY: 10 };
    const touch = () => ({
      ...place,
      target: node.tag,
      identifier: 0,
      force: 1,
      timestamp: performance.now(),
    });
    const down = touch();
    screen.tell(node, 'topTouchStart', {
      ...down,
      touches: [down],
      changedTouches: [down],
      targetTouches: [down],
    });
    await wait(heldMs);
    const up = touch();
    screen.tell(node, 'topTouchEnd', { ...up, touches: [], changedTouches: [up], targetTouches: [] });
    this.#pressedAt = performance.now();
    const tap = [node, ...around]
      .flatMap((view) => gestures.on(view))
      .find(([, { name, config }]) => name === 'TapGestureHandler' && (config.numberOfTaps ?? 1) === 1);
    if (tap && heldMs === 0) gestures.perform(tap[0]);
  }

  #focus(node: ViewNode): void {
    const { screen } = this.#app;
    if (this.#field?.tag !== node.tag) {
      if (this.#field) screen.tell(this.#field, 'topBlur');
      this.#field = node;
      screen.tell(node, 'topFocus');
    }
    if (node.props.showSoftInputOnFocus !== false) this.#setKeyboard(true);
  }

  #blur(node: ViewNode): void {
    if (this.#field?.tag !== node.tag) return;
    this.#field = null;
    this.#app.screen.tell(node, 'topBlur');
    this.#setKeyboard(false);
  }

  /** Told only when it comes or goes, not when it grows (ReactRootView.java). */
  #setKeyboard(isShown: boolean): void {
    if (isShown === this.#isKeyboardShown) return;
    this.#isKeyboardShown = isShown;
    const height = isShown ? KEYBOARD_HEIGHT : 0;
    const endCoordinates = { screenX: 0, screenY: WINDOW.height - 24 - height, width: WINDOW.width, height };
    this.#app.emit(isShown ? 'keyboardDidShow' : 'keyboardDidHide', {
      duration: 0,
      easing: 'keyboard',
      endCoordinates,
    });
  }
}

const toLink = (path: string): string => `${LINK}${path.replace(/^\//, '')}`;
