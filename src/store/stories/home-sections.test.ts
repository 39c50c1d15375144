import { normalizeSectionsApiResponse } from './home-sections';
import { EMPTY_STORY } from './story-selectors';

const story = { ...EMPTY_STORY, id: 1, my_progress: undefined };
const collection = { id: 4, title: '', subtitle: '', image_url: '', stories: [{ ...story, id: 2 }] };

test('a feed gives its rows in order, and all of its content to the store', () => {
  const { sections, ...content } = normalizeSectionsApiResponse({
    sectionsApiResponse: [
      { id: 'top', type: 'stories-large', title: null, label: '', objects: [story, { id: 'broken' }] },
      { id: 2, type: 'collections-small', title: 'Rome', objects: [collection], meta: { total_count: 9, next: null } },
      { id: 3, type: 'upcoming-stories-small', objects: [story] },
      { id: 4, type: 'from-a-later-server', title: 'New', objects: [{}] },
      null,
    ],
  });
  expect(sections).toEqual([
    { id: 'top', type: 'stories-large', label: '', objects: [story] },
    { id: 2, type: 'collections-small', title: 'Rome', objects: [collection], meta: { totalCount: 9 } },
    { id: 3, type: 'upcoming-stories-small', objects: [{ ...story, chapters: [] }] },
    { id: 4, type: 'from-a-later-server', title: 'New', objects: [] },
    { objects: [] },
  ]);
  expect(content).toEqual({
    stories: [story, ...collection.stories],
    collections: [collection],
    upcomingStories: [{ ...story, chapters: [] }],
  });
  expect(normalizeSectionsApiResponse({})).toMatchObject({ sections: [], stories: [] });
});
