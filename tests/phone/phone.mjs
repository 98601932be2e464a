import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { performance } from 'node:perf_hooks';

import { createEngine } from './engine.mjs';
import { createExpoModules } from './expoModules.mjs';
import { readExpoModules, readTurboModules } from './nativeSources.mjs';
import { createReactModules, isAbsent } from './reactModules.mjs';
import { createScreen } from './screen.mjs';
import { installReanimated, installWorklets } from './worklets.mjs';

/** The classes that Expo's own native side brings, and the modules as their sources define them. */
function installExpo(definitions, native) {
  class EventEmitter {
    #listeners = {};
    addListener(event, listener) {
      (this.#listeners[event] ??= new Set()).add(listener);
      return { remove: () => this.removeListener(event, listener) };
    }
    removeListener(event, listener) {
      this.#listeners[event]?.delete(listener);
    }
    removeAllListeners(event) {
      delete this.#listeners[event];
    }
    listenerCount(event) {
      return this.#listeners[event]?.size ?? 0;
    }
    emit(event, ...values) {
      for (const listener of [...(this.#listeners[event] ?? [])]) listener(...values);
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}

  function makeClass(module, name, { functions, properties, statics }) {
    const Made = class extends SharedRef {
      constructor(...values) {
        super();
        native.create(module, name, this, values);
      }
    };
    for (const [method, kind] of Object.entries(functions)) {
      Made.prototype[method] = function (...values) {
        return native.call(kind, this, method, values);
      };
    }
    for (const [method, kind] of Object.entries(statics)) {
      Made[method] = (...values) => native.callClass(kind, module, name, method, values);
    }
    for (const property of properties) {
      Object.defineProperty(Made.prototype, property, {
        get() {
          return native.read(this, property);
        },
        set(value) {
          native.write(this, property, value);
        },
      });
    }
    return Made;
  }

  const modules = {};
  for (const [name, { functions, properties, classes, isOpen }] of Object.entries(definitions)) {
    const module = (modules[name] = new NativeModule());
    if (isOpen) properties.push(...native.constantsOf(name));
    module.ViewPrototypes = {};
    for (const [method, kind] of Object.entries(functions)) {
      module[method] = (...values) => native.callModule(kind, name, method, values);
    }
    for (const property of properties) {
      Object.defineProperty(module, property, {
        enumerable: true,
        get: () => native.readModule(name, property),
      });
    }
    for (const [type, definition] of Object.entries(classes))
      module[type] = makeClass(name, type, definition);
  }

  globalThis.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules,
    uuidv4: native.uuid,
    getViewConfig(module, view) {
      const views = definitions[module]?.views ?? {};
      const { props, events } = views[view] ?? Object.values(views)[0] ?? {};
      if (!props) return null;
      return {
        validAttributes: Object.fromEntries([...props, ...events].map((name) => [name, true])),
        directEventTypes: Object.fromEntries(
          events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }]),
        ),
      };
    },
  };
  return modules;
}

/** Starts the app's bundle as a phone does, on what it has kept at home. */
export function startPhone({ system, bundle, home, config, address = null, voices }) {
  const problems = [];
  const report = (problem) => problems.push(String(problem?.stack ?? problem));
  const engine = createEngine();
  const { global, give } = engine;

  const guard = (work) =>
    function (...values) {
      try {
        return work.apply(this, values);
      } catch (error) {
        report(error);
      }
    };
  const timers = new Set();
  const start = (set, work, ms, values) => {
    const timer = set(guard(work), ms, ...values);
    timers.add(timer);
    return timer[Symbol.toPrimitive]();
  };
  const nextFrame = (step) => start(setTimeout, () => step(performance.now()), 16, []);
  const callable = {};
  Object.assign(global, {
    global,
    process: give({ env: {} }),
    HermesInternal: give({ hasPromise: () => true }),
    setTimeout: (work, ms, ...values) => start(setTimeout, work, ms, values),
    setInterval: (work, ms, ...values) => start(setInterval, work, ms, values),
    clearTimeout: (timer) => clearTimeout(timer),
    clearInterval: (timer) => clearInterval(timer),
    requestAnimationFrame: nextFrame,
    cancelAnimationFrame: (timer) => clearTimeout(timer),
    atob: (text) => Buffer.from(text, 'base64').toString('latin1'),
    btoa: (text) => Buffer.from(text, 'latin1').toString('base64'),
    TextEncoder: engine.inside(
      (encode) =>
        class TextEncoder {
          encode = encode;
        },
      give((text = '') => Buffer.from(text)),
    ),
    nativePerformanceNow: () => performance.now(),
    nativeLoggingHook: (message, level) => level > 2 && report(message),
    RN$Bridgeless: true,
    RN$isRuntimeReady: () => true,
    RN$registerCallableModule: (name, load) => (callable[name] = load),
    RN$handleException: (error) => {
      report(error);
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => give({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => give({}),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => give({}),
    __nativeComponentRegistry__hasComponent: () => true,
  });

  const screen = createScreen({ engine, system, report });
  global.nativeFabricUIManager = give(screen.uiManager);

  const natives = new WeakMap();
  const expoModules = createExpoModules({
    system,
    home,
    address,
    voices,
    config,
    emit: (module, event, value) => modules[module].emit(event, give(value)),
  });
  const own = (value) => natives.get(value) ?? value;
  const answer = (kind, target, method, values) => {
    const work = () => target?.[method]?.(...values.map(own));
    return kind === 'async' ? Promise.resolve().then(work) : work();
  };
  const modules = engine.inside(
    installExpo,
    give(readExpoModules(system)),
    give({
      uuid: randomUUID,
      create(module, name, object, values) {
        const Native = expoModules[module]?.[name] ?? class {};
        const made = new Native(...values.map(own));
        made.emit = (event, value) => object.emit(event, give(value));
        natives.set(object, made);
      },
      call: (kind, object, method, values) => answer(kind, natives.get(object), method, values),
      read: (object, property) => natives.get(object)[property] ?? null,
      write: (object, property, value) => void (natives.get(object)[property] = value),
      constantsOf: (module) => Object.keys(expoModules[module] ?? {}),
      callClass: (kind, module, name, method, values) =>
        answer(kind, expoModules[module]?.[name], method, values),
      callModule: (kind, module, method, values) => answer(kind, expoModules[module], method, values),
      readModule: (module, property) => expoModules[module]?.[property] ?? null,
    }),
  );

  const reactModules = createReactModules({ system, home, address, screen, engine, report });
  const specified = readTurboModules();
  const frames = { soon: (work) => start(setTimeout, work, 0, []), next: nextFrame };
  let ui;
  const turbo = {
    WorkletsModule: {
      installTurboModule() {
        ui = installWorklets({ app: engine, frames, report });
        return true;
      },
    },
    ReanimatedModule: {
      installTurboModule() {
        installReanimated({ app: engine, ui, screen });
        return true;
      },
    },
  };
  global.__turboModuleProxy = (name) => {
    if (isAbsent(system, name)) return null;
    if (!(name in turbo)) {
      const methods = specified[name];
      turbo[name] = methods
        ? Object.fromEntries(
            Object.entries(methods).map(([method, kind]) => [
              method,
              (...values) => answer(kind, reactModules[name], method, values),
            ]),
          )
        : null;
    }
    return give(turbo[name]);
  };
  global.nativeModuleProxy = give({});

  engine.run(readFileSync(bundle, 'utf8'), 'app.js');
  const registry = global.RN$AppRegistry ?? callable.AppRegistry();
  registry.runApplication('main', give({ rootTag: 1, initialProps: {}, fabric: true }));

  return {
    ...screen,
    problems,
    report,
    close() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}
