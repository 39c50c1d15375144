import type { Page } from '@playwright/test';

import { type Bench, readMemory } from './bench.mts';
import { atMost } from './result.mts';

/** Each has a player of its own: the film in view, and its neighbours. */
const MOST_FILMS = 3;

/** All films, swiped through and back again. */
export async function measureHighlights({ addresses, controls, withPage }: Bench) {
  const reader = await controls.startFrom('reader');
  return withPage({ reader }, async (page) => {
    await page.goto(addresses.corvane);
    await page.getByRole('tab', { name: 'Highlights' }).tap();
    await page.getByTestId('highlights-scene').waitFor();
    await page.evaluate(watchFilms);
    await swipeThroughAll(page); // the first time everything is loaded and compiled
    const before = await readMemory(page);
    await swipeThroughAll(page);
    const growth = ((await readMemory(page)) / before - 1) * 100;
    const { mostAtOnce, delays } = await page.evaluate(() => window.films);
    return [
      atMost('Films loaded at once', { limit: MOST_FILMS, value: mostAtOnce, digits: 0 }),
      atMost('Film plays after its page rests', { limit: 200, value: Math.max(...delays), unit: ' ms', digits: 0 }),
      atMost(`Memory after ${delays.length / 2} more films`, { limit: 10, value: growth, unit: ' % more' }),
    ];
  });
}

async function swipeThroughAll(page: Page) {
  while (await swipe(page, 'up'));
  while (await swipe(page, 'down'));
}

/** Whether there was another film. Waits until that plays. */
async function swipe(page: Page, direction: 'up' | 'down') {
  const hasMore = await page
    .getByTestId('highlights-scene')
    .evaluate(
      (list, isUp) => (isUp ? list.scrollTop + list.clientHeight < list.scrollHeight - 1 : list.scrollTop > 1),
      direction === 'up',
    );
  if (!hasMore) return false;
  const count = await page.evaluate(() => window.films.delays.length);
  const devTools = await page.context().newCDPSession(page);
  const yDistance = direction === 'up' ? -500 : 500;
  await devTools.send('Input.synthesizeScrollGesture', { x: 195, y: 400 - yDistance / 2, yDistance, speed: 2000 });
  await devTools.detach();
  await page.waitForFunction((before) => window.films.delays.length > before, count);
  return true;
}

declare global {
  interface Window {
    /** `delays` are milliseconds from the moment at which a film's page came to rest. */
    films: { mostAtOnce: number; delays: number[] };
  }
}

/** Runs in the page. */
function watchFilms() {
  const films = (window.films = { mostAtOnce: 0, delays: [] as number[] });
  const list = document.querySelector('[data-testid=highlights-scene]');
  const getFilms = () => [...document.querySelectorAll('video')];
  new MutationObserver(() => {
    films.mostAtOnce = Math.max(films.mostAtOnce, getFilms().length);
  }).observe(document.body, { childList: true, subtree: true });

  list?.addEventListener('scrollend', () => {
    const restedAt = performance.now();
    const waitForFilm = () => {
      const film = getFilms().find((video) => Math.abs(video.getBoundingClientRect().top) < 1);
      if (film && !film.paused && film.readyState >= film.HAVE_FUTURE_DATA) {
        films.delays.push(performance.now() - restedAt);
      } else requestAnimationFrame(waitForFilm);
    };
    waitForFilm();
  });
}
