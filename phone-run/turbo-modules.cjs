// React Native's own modules and those of its libraries.
const fs = require('node:fs');
const path = require('node:path');
const { SCREEN, insets } = require('./fabric.cjs');

/**
 * Returns the lookup of modules by name. The installers are read only when the app calls an
 * install method, so the object may be filled after this call.
 */
function createTurboModules({ platform, memory, rn, fabric, specs, report, log, inRN, settle, guard, installers }) {
  const { fontScale = 1 } = memory;
  // The same screen in physical pixels: a width of 400 points would be 1200 here. The density fits
  // the scale, since Android counts 160 dpi as scale 1 and 3 × 160 is 480.
  const pixels = { width: SCREEN.width * 3, height: SCREEN.height * 3, scale: 3, fontScale, densityDpi: 480 };
  const points = { ...SCREEN, scale: 3, fontScale };
  const idle = new Map();
  // The defaults of the feature flags are read from React Native's own header, each as a name and
  // the literal it returns. This is an iterator and can be walked only once, which the table of
  // answers below does.
  const flags = fs
    .readFileSync(
      path.join(
        path.dirname(require.resolve('react-native/package.json')),
        'ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h',
      ),
      'utf8',
    )
    .matchAll(/(\w+)\(\) override \{\s*return ([\w.]+);/g);
  const isAndroid = platform === 'android';
  const say = (message) => log('say', message);
  // Answers by module and method. Anything not listed here falls back to a default made from the
  // return type in the spec, so only methods whose result matters need an entry.
  const turboAnswers = {
    PlatformConstants: {
      getConstants: () => ({
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 88, patch: 2 },
        ...(isAndroid
          ? {
              Version: 35,
              Release: '15',
              Serial: '',
              Fingerprint: '',
              Model: 'phone-run',
              uiMode: 'normal',
              Brand: 'phone-run',
              Manufacturer: 'phone-run',
            }
          : { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false }),
      }),
    },
    DeviceInfo: {
      // Android is given physical pixels and iOS points, under different keys, as React Native
      // expects from each.
      getConstants: () => ({
        Dimensions: isAndroid
          ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }
          : { window: points, screen: points },
        isEdgeToEdge: true,
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.android.bundle' }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      // The callback runs after the call has returned, as it would when native code answers from
      // another thread.
      getCurrentAppState: (done) => setImmediate(() => done(rn.object({ app_state: 'active' }))),
    },
    Appearance: { getColorScheme: () => 'light' },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }) },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }) },
    IntentAndroid: {
      // The link is read at each call, so a change in memory.launchLink shows at the next
      // question. Without one the app was opened plainly, and the answer is null.
      getInitialURL: () => memory.launchLink ?? null,
      canOpenURL: () => true,
      openURL: (address) => (log('open address', address), true),
    },
    LinkingManager: {
      getInitialURL: () => memory.launchLink ?? null,
      canOpenURL: () => true,
      openURL: (address) => log('open address', address),
    },
    ExceptionsManager: { reportException: (data) => report(data) },
    RNCNetInfo: {
      getCurrentState: () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        isWifiEnabled: true,
        details: {},
      }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...SCREEN } } }),
    },
    ActionSheetManager: {
      // Tells the app that the sheet ended in a share by message, once the call has returned. The
      // failure callback is never used.
      showShareActionSheetWithOptions: (_options, _onFailure, onEnd) => setImmediate(() => onEnd(true, 'message')),
    },
    AccessibilityInfo: {
      isReduceMotionEnabled: (done) => done(false),
      isTouchExplorationEnabled: (done) => done(false),
      isAccessibilityServiceEnabled: (done) => done(false),
      announceForAccessibility: say,
    },
    AccessibilityManager: { announceForAccessibility: say, announceForAccessibilityWithOptions: say },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => log('leave the app') },
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
      [...flags].map(([, name, value]) => [name, () => JSON.parse(value)]),
    ),
    NativeMicrotasksCxx: { queueMicrotask: (task) => queueMicrotask(() => guard(task)) },
    NativeIdleCallbacksCxx: {
      // An idle period is played by a timer of 5 ms, and the task always hears that 10 ms remain.
      // A task that loops until its time is up would therefore go on until its work is done.
      requestIdleCallback(task) {
        const handle = rn.object();
        idle.set(
          handle,
          setTimeout(() => guard(() => task(rn.object({ didTimeout: false, timeRemaining: () => 10 }))), 5),
        );
        return handle;
      },
      // An unknown handle finds no timer, and clearTimeout ignores undefined.
      cancelIdleCallback: (handle) => clearTimeout(idle.get(handle)),
    },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => performance.timeOrigin },
    NativeDOMCxx: {
      measure: fabric.manager.measure,
      measureInWindow: fabric.manager.measureInWindow,
      measureLayout: fabric.manager.measureLayout,
      getBoundingClientRect: fabric.manager.getBoundingClientRect,
      setNativeProps: fabric.manager.setNativeProps,
      getTagName: (node) => `RN:${fabric.nodeOf(node).family.view}`,
      // A node counts as connected as long as its tag is mounted, whichever version of the node
      // the caller holds.
      isConnected: (node) => fabric.mounted.has(fabric.nodeOf(node).family.tag),
      // The parent is asked of the latest version of the node, as an older one may have been
      // replaced. A node without a parent or no longer known gives null.
      getParentNode: (node) => fabric.latest(node)?.parent?.family.instance ?? null,
      linkRootNode: (tag) => tag,
    },
    // Plays no animation, but says when it would have ended.
    NativeAnimatedModule: {
      startAnimatingNode(_id, _node, options, done) {
        // Frames are taken as 16 ms each: 30 frames run twice last 30 × 16 × 2 = 960 ms. A missing
        // or non-positive count is one run, and springs or other types without frames get 300 ms.
        const time =
          options.type === 'frames'
            ? options.frames.length * 16 * (options.iterations > 0 ? options.iterations : 1)
            : 300;
        // With -1 the animation loops for ever, so its end is never told. Others finish at
        // toValue, or at 0 if they have none.
        if (options.iterations !== -1)
          setTimeout(() => guard(() => done(rn.object({ finished: true, value: options.toValue ?? 0 }))), time);
      },
    },
    WorkletsModule: { installTurboModule: () => (installers.worklets(), true), start: () => true },
    ReanimatedModule: { installTurboModule: () => (installers.reanimated(), true) },
    RNGestureHandlerModule: { installUIRuntimeBindings: () => true },
    NitroModules: { install: () => installers.nitro() },
    KeyboardController: {},
  };

  // Makes the smallest value that fits a type of the spec, calling itself for aliases and for the
  // fields of objects. An alias is looked up in the same module's spec, which is why spec is
  // passed along.
  const defaultOf = (type, spec) => {
    const kind = type?.type;
    if (kind === 'TypeAliasTypeAnnotation') return defaultOf(spec.aliasMap[type.name], spec);
    // Optional fields are left out: a type with a string name, a number size and an optional note
    // gives { name: '', size: 0 }.
    if (kind === 'ObjectTypeAnnotation') {
      return Object.fromEntries(
        (type.properties ?? [])
          .filter((part) => !part.optional)
          .map((part) => [part.name, defaultOf(part.typeAnnotation, spec)]),
      );
    }
    if (kind === 'BooleanTypeAnnotation') return false;
    if (kind === 'ArrayTypeAnnotation') return [];
    // One pattern covers the several number types, such as DoubleTypeAnnotation and
    // Int32TypeAnnotation. A missing type is tested as the text undefined, matches nothing and
    // ends as undefined.
    if (/Number|Double|Float|Int/.test(kind)) return 0;
    return kind === 'StringTypeAnnotation'
      ? ''
      : kind === 'NullableTypeAnnotation'
        ? null
        : kind === 'GenericObjectTypeAnnotation'
          ? {}
          : undefined;
  };

  const turboModules = new Map();
  function getTurboModule(name) {
    // Asks has and not the value, because a module without a spec is remembered as null, and that
    // null must be returned as well.
    if (turboModules.has(name)) return turboModules.get(name);
    const spec = specs.modules[name];
    const module = spec ? rn.object() : null;
    turboModules.set(name, module);
    for (const { name: method, typeAnnotation, optional } of module ? spec.spec.methods : []) {
      // An optional method has its function type wrapped in another annotation, so the inner one
      // is taken where it exists.
      const { params, returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation;
      const answer = turboAnswers[name]?.[method];
      // An optional method without an answer is left off the module, so app code that tests for it
      // sees that it is missing. A required one gets its default instead.
      if (!answer && optional) continue;
      module[method] = (...args) => {
        const expected = params.length;
        // The count must match exactly, so an optional argument has to be passed too, even as
        // undefined. Modules whose name ends in Cxx are exempt.
        if (args.length !== expected && !name.endsWith('Cxx')) {
          throw new rn.realm.Error(
            `TurboModule method "${name}.${method}" called with ${args.length} arguments (expected argument count: ${expected}).`,
          );
        }
        // The answer runs inside settle, so what it throws is left to settle and doesn't reach the
        // caller directly. Without an answer the promise gets the default of its element type.
        if (returnTypeAnnotation.type === 'PromiseTypeAnnotation') {
          return settle(() => (answer ? answer(...args) : defaultOf(returnTypeAnnotation.elementType, spec)));
        }
        const result = answer ? answer(...args) : defaultOf(returnTypeAnnotation, spec);
        // Answers are written as plain objects of this side, and inRN turns them into values for
        // the app.
        return inRN(result);
      };
    }
    return module;
  }
  return getTurboModule;
}

module.exports = { createTurboModules };
