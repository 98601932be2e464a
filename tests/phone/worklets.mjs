import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { performance } from 'node:perf_hooks';

import { root } from '../../scripts/setup.mjs';
import { createEngine } from './engine.mjs';

/* Animations and gestures run in a second engine, which gets copies of what the app hands it and the texts of the
functions. This is the native side of react-native-worklets, after its SharedItems/Serializable.cpp. */

const UNPACKERS = ['Value', 'Synchronizable', 'ShareableHost', 'ShareableGuest', 'CustomSerializable'];
const resources = join(root, 'node_modules/react-native-worklets/Common/cpp/worklets/Resources');
const unpackers = UNPACKERS.map(
  (name) =>
    /R"DELIMITER__\(([\s\S]*)\)DELIMITER__"/.exec(
      readFileSync(join(resources, `${name}Unpacker.cpp`), 'utf8'),
    )[1],
);

const flagsOf = (library) =>
  JSON.parse(readFileSync(join(root, `node_modules/${library}/src/featureFlags/staticFlags.json`), 'utf8'));
const flags = { ...flagsOf('react-native-worklets'), ...flagsOf('react-native-reanimated') };

const KIND = { app: 1, ui: 2 };
const UI_ID = 1;

/** Gives the app's engine what worklets need of the phone, and starts the engine beside it. */
export function installWorklets({ app, frames, report }) {
  const ui = createEngine();
  const made = new WeakMap();

  const refer = (engine, toValue) => {
    const reference = engine.give({ __serializableRef: true });
    made.set(reference, toValue);
    return reference;
  };
  /** How one of the engines gets a value of which the other has handed over a copy. */
  const unpack = (reference) => {
    if (reference === undefined) return () => undefined;
    const toValue = made.get(reference);
    if (!toValue) throw new Error('[Worklets] Attempted to extract from an Object that was not converted');
    return toValue;
  };
  const unpackAll = (references) => {
    const parts = Object.entries(references).map(([name, reference]) => [name, unpack(reference)]);
    return (engine) => {
      const object = engine.give(Array.isArray(references) ? [] : {});
      for (const [name, toValue] of parts) object[name] = toValue(engine);
      return object;
    };
  };
  /** Made once in the other engine, where it then stays the same. */
  const once = (toValue) => {
    const values = new Map();
    return (engine) => {
      if (!values.has(engine)) values.set(engine, toValue(engine));
      return values.get(engine);
    };
  };

  const make = (engine) => {
    const primitive = (value) => refer(engine, () => value);
    const object = (value, isKept) => refer(engine, isKept ? once(unpackAll(value)) : unpackAll(value));
    const worklet = (value) => {
      const parts = unpackAll(value);
      return refer(
        engine,
        once((to) => to.global.__valueUnpacker(parts(to), 'Worklet')),
      );
    };
    const initializer = (value) => {
      const parts = unpackAll(value);
      return refer(
        engine,
        once((to) => to.global.__valueUnpacker(parts(to), 'Handle')),
      );
    };
    const remote = (value) => {
      const reference = refer(engine, (to) =>
        to === engine
          ? value
          : to.global.__valueUnpacker(refer(to, unpack(reference)), 'RemoteFunction', value.name),
      );
      return reference;
    };
    const clone = (value) => {
      if (typeof value === 'function' && value.__workletHash === undefined) return remote(value);
      if (typeof value !== 'object' || value === null) return primitive(value);
      if (made.has(value)) return value;
      if (value.__workletHash !== undefined) return worklet(value);
      return value.__init === undefined ? object(value) : initializer(value);
    };
    return { primitive, object, worklet, initializer, remote, clone };
  };

  const inUi = (worklet) => unpack(worklet)(ui)();
  const later = (worklet) =>
    frames.soon(() => {
      try {
        inUi(worklet);
        ui.global.__callMicrotasks?.();
      } catch (error) {
        report(error);
      }
    });

  const proxyFor = (engine) => {
    const { primitive, object, worklet, initializer, remote, clone } = make(engine);
    const now = (job) => unpack(inUi(job))(engine);
    return {
      createSerializable: clone,
      createSerializableString: primitive,
      createSerializableNumber: primitive,
      createSerializableBoolean: primitive,
      createSerializableBigInt: primitive,
      createSerializableUndefined: () => primitive(undefined),
      createSerializableNull: () => primitive(null),
      createSerializableObject: object,
      createSerializableArray: object,
      createSerializableMap: (keys, values) => {
        const [names, items] = [unpackAll(keys), unpackAll(values)];
        return refer(engine, (to) =>
          to.inside(
            (all, each) => new Map(all.map((key, index) => [key, each[index]])),
            names(to),
            items(to),
          ),
        );
      },
      createSerializableSet: (values) => {
        const items = unpackAll(values);
        return refer(engine, (to) => to.inside((all) => new Set(all), items(to)));
      },
      createSerializableInitializer: initializer,
      createSerializableFunction: remote,
      createSerializableWorklet: worklet,
      createSerializableHostObject: primitive,
      createSerializableTurboModuleLike: object,
      createSynchronizable(initial) {
        const state = { value: unpack(initial) };
        const reference = refer(engine, (to) => {
          const own = refer(to, unpack(reference));
          states.set(own, state);
          return to.global.__synchronizableUnpacker(own);
        });
        states.set(reference, state);
        return reference;
      },
      synchronizableGetDirty: (reference) => states.get(reference).value(engine),
      synchronizableGetBlocking: (reference) => states.get(reference).value(engine),
      synchronizableSetBlocking: (reference, value) => void (states.get(reference).value = unpack(value)),
      synchronizableLock() {},
      synchronizableUnlock() {},
      createShareable(_host, initial, _isAtOnce, decorateHost, decorateGuest) {
        const [value, host, guest] = [initial, decorateHost, decorateGuest].map(unpack);
        const atHome = once((to) => to.global.__shareableHostUnpacker(value(to), host(to)));
        const reference = refer(engine, (to) =>
          to === ui
            ? atHome(ui)
            : to.global.__shareableGuestUnpacker(UI_ID, refer(to, unpack(reference)), guest(to)),
        );
        return reference;
      },
      scheduleOnUI: later,
      runOnUISync: now,
      scheduleOnRuntimeWithId: (_id, job) => later(job),
      runOnRuntimeSyncWithId: (_id, job) => now(job),
      reportFatalErrorOnJS: (message, stack) => report(Object.assign(new Error(message), { stack })),
      getStaticFeatureFlag: (name) => flags[name],
      setDynamicFeatureFlag() {},
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
    };
  };
  const states = new WeakMap();

  const own = make(ui);
  Object.assign(ui.global, {
    global: ui.global,
    __RUNTIME_KIND: KIND.ui,
    _WORKLET: true,
    _UI: true,
    _IS_FABRIC: true,
    __DEV__: false,
    __workletsModuleProxy: ui.give(proxyFor(ui)),
    performance: ui.give({ now: () => performance.now() }),
    requestAnimationFrame: ui.give((step) => void frames.next(step)),
    _log: report,
    _toString: String,
    _createSerializable: own.clone,
    _createSerializableHostObject: own.primitive,
    _createSerializableString: own.primitive,
    _createSerializableNumber: own.primitive,
    _createSerializableBoolean: own.primitive,
    _createSerializableBigInt: own.primitive,
    _createSerializableUndefined: () => own.primitive(undefined),
    _createSerializableNull: () => own.primitive(null),
    _createSerializableArray: own.object,
    _createSerializableSynchronizable: (value) => value,
    _scheduleRemoteFunctionOnJS(callee, values) {
      const [call, all] = [unpack(callee)(app), values === undefined ? [] : unpack(values)(app)];
      frames.soon(() => call(...all));
    },
    _scheduleHostFunctionOnJS: (call, values) => frames.soon(() => call(...unpack(values)(app))),
  });
  for (const code of unpackers) ui.run(code, 'unpacker');
  Object.assign(app.global, { __RUNTIME_KIND: KIND.app, _WORKLET: false, _IS_FABRIC: true });
  app.global.__workletsModuleProxy = app.give(proxyFor(app));
  return ui;
}

/** What react-native-reanimated finds on a phone. Its native animations, of views that come and go, don't run. */
export function installReanimated({ app, ui, screen }) {
  const nothing = [
    'unregisterEventHandler',
    'setDynamicFeatureFlag',
    'unsubscribeFromKeyboardEvents',
    'configureLayoutAnimationBatch',
    'setShouldAnimateExitingForTag',
    'setViewStyle',
    'markNodeAsRemovable',
    'unmarkNodeAsRemovable',
    'registerCSSKeyframes',
    'unregisterCSSKeyframes',
    'applyCSSAnimations',
    'unregisterCSSAnimations',
    'runCSSTransition',
    'unregisterCSSTransition',
  ];
  let handlers = 0;
  app.global.__reanimatedModuleProxy = app.give({
    ...Object.fromEntries(nothing.map((name) => [name, () => {}])),
    getStaticFeatureFlag: (name) => flags[name],
    registerEventHandler: () => ++handlers,
    subscribeForKeyboardEvents: () => ++handlers,
    getSettledUpdates: () => [],
  });
  app.global._REANIMATED_IS_REDUCED_MOTION = false;
  Object.assign(
    ui.global,
    ui.give({
      _updateProps: (changes) =>
        changes.forEach(({ shadowNodeWrapper, updates }) => screen.change(shadowNodeWrapper, updates)),
      _dispatchCommand() {},
      _measure(view) {
        const [x, y, width, height] = screen.placeOf(view);
        return { x, y, width, height, pageX: x, pageY: y };
      },
      _getAnimationTimestamp: () => performance.now(),
      _notifyAboutProgress() {},
      _notifyAboutEnd() {},
      _setGestureState() {},
      _obtainProp: () => '',
      _maybeFlushUIUpdatesQueue() {},
    }),
  );
}
