// What the native side of the phone answers to the app, module by module. Where a screen or a road needs a function that
// isn't here, its test fails and names it: add the answer that the module's own source gives.
import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { copyFileSync } from 'node:fs';
import { getAppConfig } from './appBundle';
import type { AppFunction, AppValue } from './engine';
import type { Answers } from './exposed';
import { readFeatureFlags } from './featureFlags';
import { fileAnswers } from './modules/files';
import { nativeAnimationAnswers } from './modules/nativeAnimations';
import { documentAnswers, pictureAnswers } from './modules/pickers';
import { Picture, PictureEditing } from './modules/pictures';
import { NativeRequest, NativeResponse } from './modules/requests';
import { VideoPlayer } from './modules/videos';
import { webRequestAnswers } from './modules/webRequests';
import type { RunningApp } from './runningApp';
import { INSETS, WINDOW } from './screen';

const nothing = () => {};
const later = async () => {};
/** Modules that send events are told how many listen. */
const EVENTS = { addListener: nothing, removeListeners: nothing };
const DENSITY = { scale: 3, fontScale: 1 };
const PIXELS = { width: WINDOW.width * 3, height: WINDOW.height * 3, ...DENSITY, densityDpi: 480 };
const DIALOG_BUTTONS = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };

/** React Native's own modules, and those of packages that don't come from Expo. */
export function reactNativeModules(app: RunningApp): Record<string, Answers> {
  const { handset } = app;
  return {
    AccessibilityInfo: {
      ...EVENTS,
      isReduceMotionEnabled: (tell: AppFunction) => tell(handset.prefersReducedMotion),
      isTouchExplorationEnabled: (tell: AppFunction) => tell(handset.hasScreenReader),
      isAccessibilityServiceEnabled: (tell: AppFunction) => tell(false),
      isInvertColorsEnabled: (tell: AppFunction) => tell(false),
      isHighTextContrastEnabled: (tell: AppFunction) => tell(false),
      isGrayscaleEnabled: (tell: AppFunction) => tell(false),
      announceForAccessibility: nothing,
    },
    Appearance: {
      ...EVENTS,
      getColorScheme: () => app.colorScheme,
      setColorScheme: (scheme: string) => app.setColorScheme(scheme),
    },
    AppState: {
      ...EVENTS,
      getConstants: () => ({ initialAppState: app.state }),
      getCurrentAppState: (tell: AppFunction) => app.engine.call(tell, { app_state: app.state }),
    },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
      addNetworkingHandler: nothing,
    },
    DeviceInfo: {
      getConstants: () => ({
        isEdgeToEdge: true,
        Dimensions: {
          window: { ...WINDOW, ...DENSITY },
          screen: { ...WINDOW, ...DENSITY },
          windowPhysicalPixels: PIXELS,
          screenPhysicalPixels: PIXELS,
        },
      }),
    },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => app.leave() },
    DialogManagerAndroid: {
      getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...DIALOG_BUTTONS }),
      showAlert: (options: AppValue, _fail: AppFunction, tell: AppFunction) =>
        app.dialogs.push({ ...options, tell }),
    },
    ExceptionsManager: {
      reportException: ({ message, stack, componentStack }: AppValue) => {
        const calls = stack.map(
          ({ methodName, file, lineNumber, column }: AppValue) =>
            `at ${methodName} (${file}:${lineNumber}:${column})`,
        );
        const components = componentStack?.trim().split('\n') ?? [];
        const [reason] = message.split('\n\nThis error is located at:');
        app.report([reason, ...calls.slice(0, 10), 'in', ...components.slice(0, 10)].join('\n  '));
      },
    },
    HeadlessJsTaskSupport: { notifyTaskFinished: nothing, notifyTaskRetry: async () => false },
    I18nManager: {
      getConstants: () => ({
        isRTL: false,
        doLeftAndRightSwapInRTL: true,
        localeIdentifier: handset.language,
      }),
    },
    ImageLoader: {
      getSize: async () => ({ width: 1080, height: 1080 }),
      prefetchImage: async () => true,
      abortRequest: nothing,
    },
    IntentAndroid: {
      getInitialURL: async () => app.task.link,
      canOpenURL: async () => true,
      openURL: later,
      openSettings: async () => app.leave(),
    },
    KeyboardObserver: EVENTS,
    ModalManager: EVENTS,
    NativeAnimatedModule: nativeAnimationAnswers(app),
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      getParentNode: () => null,
      getChildNodes: () => [],
      isConnected: () => true,
      measure: (_node: unknown, tell: AppFunction) => tell(0, 0, WINDOW.width, WINDOW.height, 0, 0),
      measureInWindow: (_node: unknown, tell: AppFunction) => tell(0, 0, WINDOW.width, WINDOW.height),
      measureLayout: (_node: unknown, _other: unknown, _fail: AppFunction, tell: AppFunction) =>
        tell(0, 0, WINDOW.width, WINDOW.height),
      getBoundingClientRect: () => [0, 0, WINDOW.width, WINDOW.height],
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: AppFunction) =>
        app.later(1, () => app.engine.call(run, { didTimeout: false, timeRemaining: () => 10 })),
      cancelIdleCallback: (stop: () => void) => stop(),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: AppFunction) => queueMicrotask(() => app.engine.call(run)) },
    NativeReactNativeFeatureFlagsCxx: readFeatureFlags(),
    Networking: webRequestAnswers(app),
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 85, patch: 3, prerelease: null },
        Version: 35,
        Release: '15',
        Model: 'make-believe',
        Brand: 'make-believe',
        Manufacturer: 'make-believe',
        uiMode: 'normal',
        isDisableAnimations: handset.prefersReducedMotion,
      }),
    },
    RNCAsyncStorage: storageAnswers(handset.storage),
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } } }),
    },
    RNGestureHandlerModule: app.gestures.answers,
    RNSModule: {},
    RNSVGRenderableModule: {},
    RNSVGSvgViewModule: {},
    ShareModule: { getConstants: () => ({}), share: async () => ({ action: 'sharedAction' }) },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    StatusBarManager: {
      getConstants: () => ({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }),
      setStyle: nothing,
      setHidden: nothing,
      setColor: nothing,
      setTranslucent: nothing,
    },
    UIManager: {},
  };
}

/** Expo's modules, and our own in `modules/`. */
export function expoModules(app: RunningApp): Record<string, Answers> {
  const { handset } = app;
  return {
    ...app.notifications.answers,
    ExpoApplication: { applicationId: 'com.tolvenrik.app' },
    ExpoAsset: { downloadAsync: async (url: string) => url },
    ExpoAudio: app.sounds.answers,
    ExpoClipboard: {
      setStringAsync: async (text: string) => {
        handset.clipboard = text;
        return true;
      },
    },
    ExpoCrypto: {
      getRandomValues: (bytes: Uint8Array) => void randomFillSync(bytes),
      randomUUID: () => randomUUID(),
      digestStringAsync: async (algorithm: string, text: string, { encoding = 'hex' }: AppValue = {}) =>
        createHash(algorithm.replace('-', '')).update(text).digest(encoding),
    },
    ExpoDocumentPicker: documentAnswers(app),
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: later },
    ExpoHaptics: {
      impactAsync: later,
      notificationAsync: later,
      performHapticsAsync: later,
      selectionAsync: later,
    },
    ExpoImageManipulator: {
      Image: Picture,
      Context: PictureEditing,
      manipulate: (source: string | Picture) => new PictureEditing(app, source),
    },
    ExpoKeepAwake: { activate: later, deactivate: later },
    ExpoLinking: { getLinkingURL: () => app.task.link, clearInitialURL: nothing },
    ExpoLocalization: {
      getLocales: () => [describeLanguage(handset.language)],
      getCalendars: () => [
        { calendar: 'gregory', timeZone: handset.timezone, uses24hourClock: true, firstWeekday: 2 },
      ],
    },
    ExpoLocation: {
      requestForegroundPermissionsAsync: () => app.ask('position'),
      getCurrentPositionAsync: async () => ({ coords: handset.position, timestamp: app.clock.now() }),
    },
    ExpoNetwork: {
      getNetworkStateAsync: async () => app.networkState,
    },
    ExpoScreenOrientation: { lockAsync: later },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => handset.secureStorage.get(key) ?? null,
      setValueWithKeyAsync: async (text: string, key: string) => void handset.secureStorage.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void handset.secureStorage.delete(key),
    },
    ExpoSplashScreen: {
      preventAutoHideAsync: async () => true,
      internalPreventAutoHideAsync: later,
      internalMaybeHideAsync: later,
      hide: nothing,
      hideAsync: later,
      setOptions: nothing,
    },
    ExpoSystemUI: { setBackgroundColorAsync: later },
    ExpoVideo: { VideoPlayer, isPictureInPictureSupported: () => false },
    ExpoWebBrowser: {
      openBrowserAsync: async (page: string) => {
        if (!handset.hasBrowser) {
          const reason = 'No matching browser activity found';
          throw Object.assign(new Error(reason), { code: 'ERR_NO_MATCHING_ACTIVITY' });
        }
        app.openPage(page);
        return { type: 'opened' };
      },
    },
    ExponentConstants: {
      manifest: getAppConfig(),
      executionEnvironment: 'bare',
      statusBarHeight: INSETS.top,
      systemFonts: [],
      getWebViewUserAgentAsync: async () => 'make-believe',
    },
    ExponentImagePicker: pictureAnswers(app),
    FileSystem: fileAnswers(app),
    MusicPlayer: app.music.answers,
    PhoneClock: { wait: (ms: number) => new Promise<void>((resolve) => app.later(ms, resolve)) },
    PhoneFiles: {
      copy: async (source: string, target: string) =>
        copyFileSync(handset.disk.pathOf(source), handset.disk.pathOf(target)),
      writeJpeg: (picture: Picture, quality: number) => picture.writeJpeg(quality, 'white'),
    },
    PhoneSound: {
      silenceOthers: () => void app.focus.request('recorder', false),
      letOthersSound: () => app.focus.abandon('recorder'),
    },
    PhoneUploads: {
      begin: () => {
        if (app.state !== 'active') throw new Error('Not allowed to start service Intent');
        app.hasTimeForUploads = true;
      },
      end: () => {
        app.hasTimeForUploads = false;
      },
    },
    VideoClip: {
      clip: async (address: string) => {
        await new Promise<void>((resolve) => app.later(100, resolve));
        app.emitFrom('VideoClip', 'progress', { fraction: 0.5 });
        return handset.disk.copy(address, 'clips', '.mp4');
      },
    },
  };
}

type Tell = (error: null, result?: unknown) => void;

const storageAnswers = (storage: Map<string, string>): Answers => ({
  multiGet: (keys: string[], tell: Tell) =>
    tell(
      null,
      keys.map((key) => [key, storage.get(key) ?? null]),
    ),
  multiSet: (entries: [string, string][], tell: Tell) => {
    for (const [key, text] of entries) storage.set(key, text);
    tell(null);
  },
  multiRemove: (keys: string[], tell: Tell) => {
    for (const key of keys) storage.delete(key);
    tell(null);
  },
  getAllKeys: (tell: Tell) => tell(null, [...storage.keys()]),
});

function describeLanguage(languageTag: string): object {
  const [languageCode, regionCode] = languageTag.split('-');
  const isBritish = languageTag === 'en-GB';
  return {
    languageTag,
    languageCode,
    regionCode,
    textDirection: 'ltr',
    decimalSeparator: isBritish ? '.' : ',',
    digitGroupingSeparator: isBritish ? ',' : '.',
    temperatureUnit: 'celsius',
    measurementSystem: isBritish ? 'uk' : 'metric',
  };
}
