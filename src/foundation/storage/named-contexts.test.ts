import { createKeyValueStore } from '@corvane/platform/key-value-store';

const stored = createKeyValueStore({ id: 'named-contexts' });

/** Each call is a new start of the app over the same storage. */
function startApp() {
  jest.resetModules();
  return {
    ...jest.requireActual<typeof import('./named-contexts')>('./named-contexts'),
    ...jest.requireActual<typeof import('./view-object')>('./view-object'),
    ...jest.requireActual<typeof import('./view-object-actions')>('./view-object-actions'),
  };
}

beforeEach(() => stored.clearAll());

test('settings outlive a restart once the app has left the foreground, prompts of the session do not', () => {
  const first = startApp();
  first.showRateModalAction({ showedInAppReview: true });
  first.VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, soundsVolume: 0.9, appIcon: 'retro' }));
  expect(stored.getAllKeys()).toEqual([]);
  first.persistAllContexts();

  const { VIEW_OBJECT_CONTROLLER } = startApp();
  expect(VIEW_OBJECT_CONTROLLER.getObject()).toMatchObject({
    soundsVolume: 0.9,
    appIcon: 'retro',
    modal: { rate: { showedInAppReview: true } },
    showedRateModalCurrentSession: false,
  });
});

test.each([
  ['cut off in the middle', '{"soundsVolume":0.9,"mod'],
  ['not a record', '[1, 2]'],
  ['of other kinds', '{"modal":null,"session":"today","soundsVolume":"loud","viewedSlideAndQuizTypes":{"slides":[]}}'],
])('an entry that is %s gives the defaults', (_case, text) => {
  stored.set('view-object', text);
  const { EMPTY_VIEW_OBJECT, VIEW_OBJECT_CONTROLLER } = startApp();
  expect(VIEW_OBJECT_CONTROLLER.getObject()).toEqual(EMPTY_VIEW_OBJECT);
});

test('settings carried over from an old store win over the live ones and are stored at once', () => {
  const { persistCustomContextByKey, VIEW_OBJECT_CONTROLLER } = startApp();
  persistCustomContextByKey({ key: 'view-object', object: { darkOLEDOn: true, session: { initialSessions: 4 } } });
  expect(VIEW_OBJECT_CONTROLLER.getObject()).toMatchObject({
    darkOLEDOn: true,
    session: { lastActiveDay: '', initialSessions: 4 },
  });
  expect(JSON.parse(stored.getString('view-object') ?? '')).toEqual(VIEW_OBJECT_CONTROLLER.getObject());
});
