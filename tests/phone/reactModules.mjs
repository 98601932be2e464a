/** The modules that only one of the systems has. */
const ONLY = {
  android: [
    'AccessibilityInfo',
    'DialogManagerAndroid',
    'HeadlessJsTaskSupport',
    'IntentAndroid',
    'PermissionsAndroid',
    'ShareModule',
    'SoundManager',
    'ToastAndroid',
  ],
  ios: [
    'AccessibilityManager',
    'ActionSheetManager',
    'AlertManager',
    'KeyboardObserver',
    'LinkingManager',
    'NativeAnimatedTurboModule',
    'SettingsManager',
  ],
};
/** Neither has these: the new architecture does without, and an installed app isn't being developed. */
const NEITHER = [
  'ModalManager',
  'Timing',
  'DevLoadingView',
  'NativePerformanceCxx',
  'NativeIntersectionObserverCxx',
  'NativeMutationObserverCxx',
  'ReactDevToolsRuntimeSettingsModule',
  'ReactDevToolsSettingsManager',
];

export const isAbsent = (system, name) =>
  NEITHER.includes(name) || ONLY[system === 'ios' ? 'android' : 'ios'].includes(name);

const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
const PIXELS = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };

/** What the modules of React Native and of other libraries do. All others of their functions do nothing. */
export function createReactModules({ system, home, address, screen, engine, report }) {
  const { settings } = home;
  const { global } = engine;
  const isIos = system === 'ios';
  const links = { getInitialURL: () => address, canOpenURL: () => true };
  const no = (tell) => tell(false);
  const animations = {
    startAnimatingNode: (_id, _node, { frames = [] }, tell) =>
      void global.setTimeout(() => tell(engine.give({ finished: true })), frames.length * 16),
  };
  const version = { major: 0, minor: 85, patch: 3, prerelease: null };
  const withPlace = (view, tell) => void global.setTimeout(tell, 0, ...screen.placeOf(view), 0, 0);

  return {
    PlatformConstants: {
      getConstants: () =>
        isIos
          ? {
              isTesting: false,
              reactNativeVersion: version,
              osVersion: '18.0',
              systemName: 'iOS',
              interfaceIdiom: 'phone',
            }
          : {
              isTesting: false,
              reactNativeVersion: version,
              Version: 35,
              Release: '15',
              Model: 'Phone',
              uiMode: 'normal',
            },
    },
    DeviceInfo: {
      getConstants: () => ({
        isEdgeToEdge: true,
        Dimensions: isIos
          ? { window: WINDOW, screen: WINDOW }
          : { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
      }),
    },
    SourceCode: {
      getConstants: () => ({
        scriptURL: isIos ? 'file:///app/KOVANI.app/main.jsbundle' : 'assets://index.android.bundle',
      }),
    },
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }),
    },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (tell) => tell(engine.give({ app_state: 'active' })),
    },
    Appearance: { getColorScheme: () => 'light' },
    StatusBarManager: { getConstants: () => ({ HEIGHT: 47, DEFAULT_BACKGROUND_COLOR: 0 }) },
    KeyboardController: { getConstants: () => ({ keyboardBorderRadius: 0 }) },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }) },
    AccessibilityInfo: {
      isReduceMotionEnabled: no,
      isTouchExplorationEnabled: no,
      isAccessibilityServiceEnabled: no,
      isHighTextContrastEnabled: no,
      isInvertColorsEnabled: no,
      isGrayscaleEnabled: no,
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: no,
      getCurrentReduceTransparencyState: no,
      getCurrentVoiceOverState: no,
      getCurrentBoldTextState: no,
    },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    IntentAndroid: links,
    LinkingManager: links,
    ExceptionsManager: {
      reportException: ({ message, stack }) =>
        report(
          Object.assign(new Error(message), { stack: stack.map(({ methodName }) => methodName).join(' < ') }),
        ),
    },
    Networking: {
      sendRequest: (...request) =>
        report(new Error(`The app asks the network: ${JSON.stringify(request).slice(0, 200)}`)),
    },
    NativeMicrotasksCxx: { queueMicrotask: (work) => global.Promise.resolve().then(work) },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work) =>
        global.setTimeout(() => work(engine.give({ didTimeout: false, timeRemaining: () => 40 })), 20),
      cancelIdleCallback: global.clearTimeout,
    },
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      getBoundingClientRect: screen.placeOf,
      isConnected: () => true,
      measure: withPlace,
      measureInWindow: withPlace,
      measureLayout: (view, _from, _fail, tell) => withPlace(view, tell),
    },
    ImageLoader: { getSize: () => [512, 512], prefetchImage: () => true },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {
          insets: { top: 47, left: 0, right: 0, bottom: 34 },
          frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
        },
      }),
    },
    RNCNetInfo: {
      getCurrentState: () => ({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNCAsyncStorage: storage(settings, engine),
  };
}

const storage = (settings, { global, give }) => {
  const answer = (tell, ...values) => void global.setTimeout(tell, 0, null, ...values.map(give));
  return {
    multiGet: (keys, tell) =>
      answer(
        tell,
        [...keys].map((key) => [key, settings.get(key) ?? null]),
      ),
    multiSet(pairs, tell) {
      for (const [key, value] of pairs) settings.set(key, value);
      answer(tell);
    },
    multiRemove(keys, tell) {
      for (const key of keys) settings.delete(key);
      answer(tell);
    },
    getAllKeys: (tell) => answer(tell, [...settings.keys()]),
  };
};
