import vm from 'node:vm';

/* A function that is handed to `inside` runs in the engine: it sees nothing of the module that it is written in. */

/** What Node's language has beyond that of phones. */
function forgetTheNewest() {
  const missing = {
    globalThis: ['Iterator', 'WebAssembly', 'SharedArrayBuffer', 'Atomics'],
    Intl: ['Segmenter', 'DisplayNames', 'ListFormat', 'RelativeTimeFormat', 'PluralRules', 'Locale'],
    Object: ['groupBy'],
    Map: ['groupBy'],
    Array: ['fromAsync'],
    Promise: ['withResolvers', 'try'],
  };
  for (const [owner, names] of Object.entries(missing)) {
    for (const name of names) delete globalThis[owner]?.[name];
  }
  const iterators = Object.getPrototypeOf(Object.getPrototypeOf([][Symbol.iterator]()));
  for (const name of Object.getOwnPropertyNames(iterators)) delete iterators[name];
}

function makers() {
  return {
    isOwn: (value) => value instanceof Object,
    object: () => ({}),
    array: (length) => new Array(length),
    bytes: (length) => new Uint8Array(length),
    error: (message, code) => Object.assign(new Error(message), code === undefined ? {} : { code }),
    promise: (start) => new Promise(start),
  };
}

/** JavaScript as it is on a phone, alone with itself: no browser, no Node. */
export function createEngine() {
  const context = vm.createContext({});
  const run = (code, filename) => new vm.Script(code, { filename }).runInContext(context);
  const inside = (part, ...values) => run(`(${part})`)(...values);
  inside(forgetTheNewest);
  const make = inside(makers);

  /**
   * What comes out of native code is made anew in the engine, with its own objects, arrays, promises and errors. The
   * app can only hand on what is of a native class.
   */
  function give(value) {
    if (typeof value === 'function') return make.isOwn(value) ? value : giveFunction(value);
    if (typeof value !== 'object' || value === null || make.isOwn(value)) return value;
    if (value instanceof Error) return make.error(value.message, value.code);
    if (typeof value.then === 'function') {
      return make.promise((resolve, reject) => {
        value.then(
          (result) => resolve(give(result)),
          (error) => reject(give(error)),
        );
      });
    }
    if (ArrayBuffer.isView(value)) {
      const bytes = make.bytes(value.length);
      bytes.set(value);
      return bytes;
    }
    if (Array.isArray(value)) {
      const array = make.array(value.length);
      value.forEach((item, index) => (array[index] = give(item)));
      return array;
    }
    if (Object.getPrototypeOf(value) !== Object.prototype) return value;
    const object = make.object();
    for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(value))) {
      if (get) Object.defineProperty(object, name, { enumerable: true, get: () => give(value[name]) });
      else object[name] = give(value[name]);
    }
    return object;
  }

  const giveFunction = (native) =>
    function (...values) {
      try {
        return give(native.apply(this, values));
      } catch (error) {
        throw give(error);
      }
    };

  return { global: run('globalThis'), run, inside, give };
}
