// Expo's modules, classes and views, made from their native definitions.
const crypto = require('node:crypto');
const { createExpoAnswers } = require('./expo-answers.cjs');
const { BASIC } = require('./expo-modules.cjs');

function createExpo(phone) {
  const { rn, expo, report, inRN, settle, named } = phone;
  const expoAnswers = createExpoAnswers(phone);

  // Gives the text of the first fault in a call, or undefined when the call is fine. A definition
  // without parameters isn't checked at all.
  const faultOf = (name, parameters, args) => {
    if (!parameters) return undefined;
    // An optional parameter in front of a required one must still be passed: for required,
    // optional, required the last required index is 2, so 3 arguments are needed. When all are
    // optional, -1 + 1 gives 0.
    const required = parameters.findLastIndex(({ isOptional }) => !isOptional) + 1;
    if (args.length < required || args.length > parameters.length) {
      return `${name}: Received ${args.length} arguments, but ${parameters.length} was expected`;
    }
    for (const [index, value] of args.entries()) {
      const { type, isOptional } = parameters[index];
      // The question mark is taken off before the lookup, so String? is checked like String. A
      // type that BASIC doesn't know passes with any value that isn't null or undefined.
      const basic = BASIC[type.replace('?', '')];
      // The condition has two halves: null and undefined are faults only for a parameter that
      // isn't optional, and any other value is a fault only if its typeof differs from the basic
      // type.
      if (value === null || value === undefined ? !isOptional : basic && typeof value !== basic) {
        return `${name}: The ${index + 1}. argument cannot be cast to type ${type} (received ${typeof value === 'object' ? value : typeof value})`;
      }
    }
    return undefined;
  };

  // The class is evaluated through rn, so its instances belong to the app's side. Listeners sit in
  // a Set for each name, made at the first addListener, so adding the same function twice calls it
  // once. The emit method walks a copy of the Set, so listeners may add or remove others while it
  // runs.
  const EventEmitter = rn.run(`(class EventEmitter {
    addListener(name, listener) {
      const all = (this.__listeners ??= new Map());
      if (!all.has(name)) all.set(name, new Set());
      all.get(name).add(listener);
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name, listener) { this.__listeners?.get(name)?.delete(listener); }
    removeAllListeners(name) { this.__listeners?.delete(name); }
    emit(name, ...args) { for (const listener of [...(this.__listeners?.get(name) ?? [])]) listener.apply(this, args); }
    listenerCount(name) { return this.__listeners?.get(name)?.size ?? 0; }
  })`);
  // A global is the bridge between the two scripts: the next one reads it into a constant and
  // deletes it at once, so app code doesn't find it.
  rn.global.__EventEmitter = EventEmitter;
  // The derive function names the class through a computed key and runs construct after super(),
  // when the new object exists and can be given its fields.
  const classes = rn.run(`(() => {
    const EventEmitter = __EventEmitter; delete globalThis.__EventEmitter;
    class SharedObject extends EventEmitter { release() {} }
    class SharedRef extends SharedObject {}
    class NativeModule extends EventEmitter {}
    const derive = (name, Base, construct) => ({ [name]: class extends Base { constructor(...args) { super(); construct?.(this, args); } } })[name];
    return { EventEmitter, SharedObject, SharedRef, NativeModule, derive };
  })()`);

  function addFunctions(target, functions, owner, answers) {
    for (const [name, { isAsync, parameters }] of Object.entries(functions)) {
      // Answers come in two shapes: property descriptors for classes, where the function is under
      // value, and plain functions for modules. A function without an answer still exists and
      // checks its arguments, but returns undefined.
      const answer = answers[name]?.value ?? answers[name];
      Object.defineProperty(target, name, {
        enumerable: true,
        configurable: true,
        writable: true,
        // Written as a method and not as an arrow, so that this is the object it was called on.
        // The answers of players and files read their state or uri from it.
        value(...args) {
          // The checks are inside run, so for an async function a wrong call is handed to settle
          // together with the answer, while a sync function throws straight at its caller.
          const run = () => {
            const fault = faultOf(`${owner}.${name}`, parameters, args);
            if (fault) {
              // The fault is reported as well as thrown, so a catch in the app doesn't hide it.
              // The thrown error is of rn's realm, so the app's instanceof Error holds.
              report(new Error(fault));
              throw new rn.realm.Error(fault);
            }
            return typeof answer === 'function' ? answer.apply(this, args) : undefined;
          };
          return isAsync ? settle(run) : inRN(run());
        },
      });
    }
  }

  let lastObject = 0;
  function createClass(module, { name, parameters, functions, statics, properties }) {
    const answers = expoAnswers[module]?.[name] ?? {};
    const made = classes.derive(name, classes.SharedObject, (self, args) => {
      const fault = faultOf(`new ${module}.${name}`, parameters, args);
      if (fault) report(new Error(fault));
      // Ids start at 1 and are shared by the classes of all modules. The id and the state must be
      // there before the constructor's answer runs, since the players' constructors fill
      // this.state.
      Object.defineProperty(self, '__expo_shared_object_id__', { value: ++lastObject });
      Object.defineProperty(self, 'state', { value: {} });
      // Every object inherits a property called constructor, so only an own one counts. Without
      // hasOwn, a class without answers would find Object itself here and fail on its missing
      // value.
      if (Object.hasOwn(answers, 'constructor')) answers.constructor.value.apply(self, args);
    });
    for (const property of properties) {
      const getter = answers[property]?.get;
      Object.defineProperty(made.prototype, property, {
        configurable: true,
        get() {
          // A getter among the answers wins, as with exists of a file. Any other property reads
          // what the constructor, an answer or the setter has put in state.
          return getter ? getter.call(this) : this.state[property];
        },
        set(value) {
          this.state[property] = value;
        },
      });
    }
    addFunctions(made.prototype, functions, `${module}.${name}`, answers);
    addFunctions(made, statics, `${module}.${name}`, answers);
    // The answers call this.tell() themselves, so it is put on the prototype directly, without a
    // check of arguments.
    if (answers.tell) made.prototype.tell = answers.tell.value;
    return made;
  }

  const expoModules = new Map();
  function getExpoModule(name) {
    // There is one object for each name, so a listener added after one lookup is met by events
    // sent after another. A name without a definition gives undefined and isn't remembered.
    if (expoModules.has(name)) return expoModules.get(name);
    const definition = expo[name];
    if (!definition) return undefined;
    const answers = expoAnswers[name] ?? {};
    const module = new classes.NativeModule();
    expoModules.set(name, module);
    // For these two modules, answers that aren't functions become properties even if the
    // definition doesn't list them. The Set keeps a name that is in both from being handled twice.
    for (const property of new Set([
      ...definition.properties,
      ...Object.keys(answers).filter((key) =>
        name === 'ExponentConstants' || name === 'ExpoUpdates' ? typeof answers[key] !== 'function' : false,
      ),
    ])) {
      module[property] = inRN(answers[property]);
    }
    addFunctions(module, definition.functions, name, answers);
    for (const made of definition.classes) if (made.name) module[made.name] = createClass(name, made);
    module.ViewPrototypes = rn.object();
    definition.views.forEach((view, index) => {
      const prototype = rn.object();
      addFunctions(prototype, view.functions, `${name}.${view.name}`, {});
      // The first view is found under two keys: a module M with the views A and B gives M, M_A and
      // M_B, where M and M_A are the same prototype.
      module.ViewPrototypes[index === 0 ? name : `${name}_${view.name}`] = prototype;
      if (index === 0) module.ViewPrototypes[`${name}_${view.name}`] = prototype;
    });
    return module;
  }

  return rn.object({
    ...classes,
    modules: named(getExpoModule, Object.keys(expo)),
    uuidv4: () => crypto.randomUUID(),
    getViewConfig(module, view) {
      const views = expo[module]?.views ?? [];
      // Without a view name the module's first view is meant. An unknown module, or one without
      // views, gives null.
      const found = view ? views.find(({ name }) => name === view) : views[0];
      if (!found) return null;
      return inRN({
        validAttributes: Object.fromEntries(found.properties.map((name) => [name, true])),
        directEventTypes: Object.fromEntries(
          found.events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }]),
        ),
      });
    },
    installOnUIRuntime() {},
  });
}

module.exports = { createExpo };
