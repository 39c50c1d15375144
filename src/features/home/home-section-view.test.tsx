import type { HomeSectionReply } from '@corvane/contract/home';
import { cleanup, render, screen } from '@testing-library/react';

import { normalizeSectionsApiResponse } from '@/store/stories/home-sections';
import { createStory } from '@/testing/stories';
import { WithStore } from '@/testing/with-store';

import { HomeSectionView } from './home-section-view';

jest.mock('expo-router', () => jest.requireActual('@/testing/page-focus'));
jest.mock('@/navigation/navigation', () => ({}));

const story = createStory(1, { begun: 2 });
const collection = { id: 5, title: 'Crowns', subtitle: '', image_url: '', stories: [story] };
const vote = { id: 6, status: 1 };

afterEach(cleanup);

function renderSection(section: Omit<HomeSectionReply, 'id'>) {
  const { sections } = normalizeSectionsApiResponse({ sectionsApiResponse: [{ id: 's', ...section }] });
  return render(<HomeSectionView section={sections[0]} />, { wrapper: WithStore });
}

test.each<[string, object, string]>([
  ['chapters-large', story, 'CHAPTER I'],
  ['stories-large', story, 'Story 1'],
  ['stories-small', story, 'Story 1'],
  ['upcoming-stories-small', { ...story, release_date: '2027-03-01' }, 'Mar'],
  ['collections-large', collection, 'Crowns'],
  ['collections-small', collection, 'View Collection'],
  ['paths-large', { id: 7, title: 'Queens', time_period: '' }, 'Queens'],
  ['upcoming-story-vote-start-small', vote, 'Vote your favorite'],
  ['upcoming-story-vote-results-small', vote, 'Notify me'],
])('a section "%s" shows its content, and an empty one breaks nothing', (type, object, text) => {
  renderSection({ type, objects: [object] });
  expect(screen.getAllByText(text)).not.toHaveLength(0);
  cleanup();
  expect(() => renderSection({ type, objects: [] })).not.toThrow();
});

test.each([
  ['something-newer', [vote]],
  ['upcoming-story-vote-small', [vote]],
  ['stories-small', []],
  ['collections-large', []],
  ['collections-small', [{ ...collection, stories: [] }, collection]],
])('a section "%s" with nothing to draw takes no room', (type, objects) => {
  expect(renderSection({ type, objects }).container.textContent).toBe('');
});
