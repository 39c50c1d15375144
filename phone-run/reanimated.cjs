// The native half of Worklets and Reanimated.
const fs = require('node:fs');
const { connectRuntimes, valueOf } = require('./worklets.cjs');

function createReanimated({ rn, ui, fabric, report, guard, nextFrame }) {
  const worklets = connectRuntimes(rn, ui, { onError: report, frame: nextFrame });

  function installReanimated() {
    const handlers = new Map();
    let lastId = 0;
    const known = {
      registerEventHandler(handler, eventName, tag) {
        const id = ++lastId;
        const listener = {
          // A tag of -1 listens to every view. Both names are brought to the same form, so a
          // native topScroll matches a handler for onScroll.
          matches: (target, type) =>
            (tag === -1 || tag === target) && type.replace(/^top/, 'on') === eventName.replace(/^top/, 'on'),
          // The handler is looked up for the ui runtime at each event and gets a ui copy of the
          // event, with the name it was registered under.
          handle: (event) => guard(() => valueOf(handler, ui)(performance.now(), ui.object({ ...event, eventName }))),
        };
        handlers.set(id, listener);
        fabric.listeners.push(listener);
        return id;
      },
      // An id that isn't registered gives the index -1, which >>> 0 turns into 4294967295, far
      // beyond the end, so nothing is removed. With a plain -1, splice would drop the last
      // listener.
      unregisterEventHandler: (id) => void fabric.listeners.splice(fabric.listeners.indexOf(handlers.get(id)) >>> 0, 1),
      registerSensor: () => -1,
      subscribeForKeyboardEvents: () => 1,
      getSettledUpdates: () => rn.array([]),
      getStaticFeatureFlag: (name) =>
        require('react-native-reanimated/src/featureFlags/staticFlags.json')[name] ?? false,
    };
    // The method names are read from the library's source: lines indented by exactly two spaces,
    // with a name, perhaps one type parameter, and a bracket. Those not in known become functions
    // that return undefined, so the proxy has them all.
    const methods = fs
      .readFileSync(require.resolve('react-native-reanimated/src/ReanimatedModule/reanimatedModuleProxy.ts'), 'utf8')
      .matchAll(/^ {2}(\w+)(?:<\w+>)?\(/gm);
    rn.global._REANIMATED_IS_REDUCED_MOTION = false;
    rn.global.__reanimatedModuleProxy = rn.object(
      Object.fromEntries([...methods].map(([, name]) => [name, known[name] ?? (() => undefined)])),
    );
    Object.assign(ui.global, {
      _updateProps: (operations) => {
        for (const { shadowNodeWrapper, updates } of operations) {
          const node = fabric.latest(shadowNodeWrapper);
          // New values are laid over earlier ones: opacity 0.5 followed by width 10 leaves both. A
          // node that fabric no longer knows is passed over.
          if (node) node.family.animated = { ...node.family.animated, ...updates };
        }
      },
      _dispatchCommand: (node, name, args) => fabric.manager.dispatchCommand(node, name, args),
      _measure: (node) => ui.object(fabric.measure(node)),
      _getAnimationTimestamp: () => performance.now(),
      _notifyAboutProgress() {},
      _notifyAboutEnd() {},
      _setGestureState() {},
      _obtainProp: () => undefined,
      _maybeFlushUIUpdatesQueue() {},
    });
  }

  // Nothing is put in place until these are called, each setting its own proxy as a global of rn.
  return { worklets: () => void (rn.global.__workletsModuleProxy = worklets), reanimated: installReanimated };
}

module.exports = { createReanimated };
