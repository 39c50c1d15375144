/*
 * Opens the discovery page with faked remote values and checks which stories can be opened and
 * what is reported about the trailer. openProgramme activates the values before it opens the page;
 * isOpen then reads a card's state, and getReports the reported trailers. Storage and recorded
 * calls are cleared before each test, so each opening counts as a first visit.
 */
import { clearServiceCalls, getServiceCalls } from '@corvane/platform/service-calls';
import { fireEvent, screen } from '@testing-library/react';

import { FETCH_REMOTE_CONFIG_CONTROLLER, remoteConfig } from '@/foundation/experiments/remote-config';
import { storage } from '@/foundation/storage/storage';
import { navigateToPage } from '@/navigation/navigation';
import { go, openHome, wait } from '@/testing/open-pages';

import { SolvexaDiscoveryPage } from './solvexa-discovery-page';

// No canvas here draws what blurs.
jest.mock('@corvane/core-components/components/core-blurhash-image', () => ({ CoreBlurhashImage: () => null }));

async function openProgramme(states?: string) {
  const values = states === undefined ? {} : { solvexa_content_states: states };
  globalThis.fetch = async () => ({ ok: true, json: async () => values }) as Response;
  FETCH_REMOTE_CONFIG_CONTROLLER.remoteValues = undefined;
  await remoteConfig.fetchAndActivate();
  await openHome({ 'bv.SolvexaDiscoveryPage': SolvexaDiscoveryPage });
  await go(() => navigateToPage({ pageName: 'bv.SolvexaDiscoveryPage' }));
}

beforeEach(() => {
  jest.useFakeTimers();
  // jsdom plays no media, so these three are replaced. play has to return a promise, as in a
  // browser.
  jest.spyOn(HTMLMediaElement.prototype, 'load').mockReturnValue();
  jest.spyOn(HTMLMediaElement.prototype, 'pause').mockReturnValue();
  jest.spyOn(HTMLMediaElement.prototype, 'play').mockResolvedValue();
  storage.clearAll();
  clearServiceCalls();
});
afterEach(() => jest.useRealTimers());

const isOpen = (title: string) => {
  // hidden also finds buttons outside the accessibility tree, which a query by role otherwise
  // passes over.
  const card = screen.getByRole('button', { name: new RegExp(title), hidden: true });
  return card.getAttribute('aria-disabled') !== 'true';
};

// Each row gives the raw remote text, whether 142 and 147 open, and a text on the card of 147. An
// array or broken JSON counts as no record, so both stay closed. A record without 142 leaves that
// one closed, but a null entry is still an entry and opens the story.
test.each([
  [undefined, [true, false], 'Premieres June 16th'], // the app's own defaults
  ['["142"]', [false, false], 'Premieres June 16th'],
  ['{"142":', [false, false], 'Premieres June 16th'],
  ['{"147":{"state":"coming-soon","subtitle":"In May"}}', [false, false], 'In May'],
  ['{"142":null,"147":{"state":"early-access"}}', [true, true], 'Early Access'],
  ['{"142":"available","147":{"state":7}}', [true, true], 'Medea'],
])('with the states %s our two stories open: %j', async (states, open, badge) => {
  await openProgramme(states);
  expect(['Chapters ?Jason', 'Chapters ?Medea'].map(isOpen)).toEqual(open);
  expect(screen.getByRole('button', { name: /Medea/, hidden: true }).textContent).toContain(badge);
  expect(isOpen('Argonautica')).toBe(true);
});

const getReports = () =>
  getServiceCalls('product-analytics').flatMap(({ values: [name, properties] }) =>
    name === 'Solvexa - View Video' ? [properties] : [],
  );

test('a trailer that never loads can be closed, is reported once, and comes back only when it is wanted', async () => {
  await openProgramme();
  const close = screen.getByLabelText('Close');
  // Two clicks on the same button must still give a single report.
  [close, close].forEach((button) => fireEvent.click(button));
  await wait(1000);
  const nothingSeen = {
    durationSeconds: 0,
    secondsWatched: 0,
    percentWatched: 0,
    completed: false,
    didSeek: false,
    totalSeekForwardSeconds: 0,
  };
  expect(getReports()).toEqual([{ ...nothingSeen, isReplay: false }]);
  expect(document.querySelector('video')).toBeNull();

  fireEvent.click(screen.getByRole('button', { name: 'Replay trailer' }));
  await wait(1000);
  const film = document.querySelector('video') as HTMLVideoElement;
  // No film is loaded, so its length is set by hand: 8 seconds played to the end must give 8
  // watched and 100 percent.
  Object.defineProperty(film, 'duration', { value: 8 });
  fireEvent.loadedMetadata(film);
  fireEvent.ended(film);
  await wait(1000);
  const whole = { durationSeconds: 8, secondsWatched: 8, percentWatched: 100, completed: true };
  expect(getReports()[1]).toEqual({ ...nothingSeen, ...whole, isReplay: true });
});
