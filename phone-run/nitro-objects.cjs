// The objects of libraries built on Nitro: the key-value stores and Rive.
const { nativeState } = require('./worklets.cjs');

function createNitro({ memory, hybrids: shapes, rn, report, settle, guard, files }) {
  // The values live in the caller's memory, so another createNitro with the same memory finds them
  // again. The listeners belong to this call alone.
  const stores = (memory.stores ??= new Map());
  const listenersOf = {};
  function createStore({ id, encryptionKey }) {
    // The limit is in bytes of UTF-8, not in characters: nine letters é make 18 bytes and are
    // refused.
    if (encryptionKey && Buffer.byteLength(encryptionKey) > 16)
      throw new rn.realm.Error('MMKV: the key is longer than 16 bytes');
    if (!stores.has(id)) stores.set(id, new Map());
    // Stores opened with the same id share one Map and one Set of listeners, so a change through
    // one is seen and told through the other.
    const values = stores.get(id);
    const listeners = (listenersOf[id] ??= new Set());
    // A getter of the wrong type gives undefined and converts nothing: after set('a', 5),
    // getString('a') is undefined and getNumber('a') is 5.
    const typed = (type) => (key) => (typeof values.get(key) === type ? values.get(key) : undefined);
    const changed = (key) => listeners.forEach((listener) => guard(() => listener(key)));
    return rn.object({
      id,
      set(key, value) {
        // The buffer is compared with rn's own ArrayBuffer, because one made by the app isn't an
        // instance of this side's class.
        if (!['string', 'number', 'boolean'].includes(typeof value) && !(value instanceof rn.realm.ArrayBuffer)) {
          throw new rn.realm.Error(`MMKV.set: Cannot convert "${value}" to any type of the variant`);
        }
        values.set(key, value);
        changed(key);
      },
      getString: typed('string'),
      getNumber: typed('number'),
      getBoolean: typed('boolean'),
      contains: (key) => values.has(key),
      // Listeners are told, and true returned, only if the key was there. A missing key gives
      // false in silence.
      remove: (key) => values.delete(key) && (changed(key), true),
      getAllKeys: () => rn.array([...values.keys()]),
      clearAll() {
        // The keys are copied before clearing, since afterwards there would be none to tell.
        // Listeners run on the emptied store, so whatever they read is already gone.
        const keys = [...values.keys()];
        values.clear();
        keys.forEach(changed);
      },
      trim() {},
      checkContentChanged() {},
      addOnValueChangedListener(listener) {
        listeners.add(listener);
        return rn.object({ remove: () => void listeners.delete(listener) });
      },
    });
  }
  const hybridAnswers = {
    MMKVFactory: { defaultMMKVInstanceId: 'mmkv.default', createMMKV: createStore },
    MMKVPlatformContext: { getBaseDirectory: () => files },
    RiveViewMethods: { awaitViewReady: () => true },
  };
  // Builds an object from its shape: each member gets its answer if there is one, and otherwise a
  // default for its type. An unknown name throws, as an unregistered object does.
  function createHybrid(name) {
    const object = rn.object({ name, dispose() {}, equals: (other) => other === object });
    if (!shapes[name])
      throw new rn.realm.Error(
        `Cannot create an instance of HybridObject "${name}" - It has not yet been registered in the Nitro Modules HybridObjectRegistry!`,
      );
    const { members, bases } = shapes[name];
    // Members of the bases come first, so that a member which the shape declares itself replaces
    // the inherited one.
    for (const base of bases) if (shapes[base]) Object.assign(object, createHybrid(base));
    // A type that is itself a shape gives a new hybrid, string gives '', number[] an empty array,
    // and a type it doesn't know gives undefined.
    const make = (type) => {
      if (shapes[type]) return createHybrid(type);
      return { boolean: false, number: 0, string: '' }[type] ?? (type.endsWith('[]') ? rn.array([]) : undefined);
    };
    for (const [member, { type, least, most }] of Object.entries(members)) {
      const answer = hybridAnswers[name]?.[member];
      // A member without a least count of arguments is a property, and its value is made right
      // now. Results of functions are made only when they are called.
      if (least === undefined) object[member] = answer ?? make(type);
      else {
        object[member] = (...args) => {
          if (args.length < least || args.length > most) {
            const error = new rn.realm.Error(
              `\`${name}.${member}(...)\` expected ${most} arguments, but received ${args.length}!`,
            );
            report(error);
            throw error;
          }
          // The wrapper is taken off before a default is made: Promise<number> becomes number and
          // so 0, which settle then delivers.
          const run = () => (answer ? answer(...args) : make(type.match(/^Promise<(.*)>$/)?.[1] ?? type));
          return type.startsWith('Promise') ? settle(run) : run();
        };
      }
    }
    return object;
  }
  const nitro = rn.object({
    version: require('react-native-nitro-modules/package.json').version,
    buildType: 'release',
    createHybridObject: createHybrid,
    // Only names that createHybrid can build are reported as present, so the app can ask before it
    // creates.
    hasHybridObject: (name) => name in shapes,
    isHybridObject: () => false,
    box: (object) => rn.object({ unbox: () => object }),
    hasNativeState: (object) => nativeState.has(object),
    updateMemorySize: (object) => object,
  });

  return { createHybrid, install: () => void (rn.global.NitroModulesProxy = nitro) };
}

module.exports = { createNitro };
