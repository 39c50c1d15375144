import { remoteConfig } from '@/foundation/experiments/remote-config';
import { fakeServer } from '@/testing/fake-server';

import { navigateToCrossAppRecommendationPage } from './page-openers';
import { showCrossAppRecommendation } from './show-cross-app-recommendation';

jest.mock('./page-openers', () => ({ navigateToCrossAppRecommendationPage: jest.fn() }));
const openPage = jest.mocked(navigateToCrossAppRecommendationPage);

const recommendation = {
  title: 'Argonautica',
  subtitle: 'Apollonius of Rhodes',
  description_html: '',
  image: 'cover.webp',
  app: 'brenvik',
  cta_url: 'https://links.brenvik.example/install',
};
const found = { body: { recommendation } };
const chapter = { storyId: 142, chapterId: 1421 };

test.each([
  ['a recommendation', true, chapter, found, true, 1, true],
  ['one that comes over the next chapter', true, chapter, found, false, 1, false],
  ['nothing to recommend', true, chapter, { status: 204 }, true, 1, false],
  ['a server that fails', true, chapter, { status: 500 }, true, 1, false],
  ['a chapter without an id', true, { storyId: 142 }, found, true, 0, false],
  ['a campaign that is over', false, chapter, found, true, 0, false],
])('%s', async (_name, isCampaignOn, readChapter, reply, isStillWanted, requestCount, isShown) => {
  const { requests } = fakeServer({
    'GET /v1/recommendation/': () => reply,
  });
  jest.spyOn(remoteConfig, 'getBoolean').mockReturnValue(isCampaignOn);
  openPage.mockReset().mockResolvedValue();

  expect(await showCrossAppRecommendation(readChapter, () => isStillWanted)).toBe(isShown);
  expect(openPage.mock.calls).toEqual(isShown ? [[{ props: { recommendation } }]] : []);
  expect(requests.map(({ address }) => address.search)).toEqual(requestCount ? ['?story_id=142&chapter_id=1421'] : []);

  openPage.mockRejectedValue(new Error('Not now'));
  expect(await showCrossAppRecommendation(readChapter)).toBe(false);
});
