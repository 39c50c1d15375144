import { CurrentUserReply } from '@corvane/contract/account';
import { read } from '@corvane/contract/read';
import { UserReply } from '@corvane/contract/social';
import { UpcomingStoryVote } from '@corvane/contract/vote';

import { normalizeProfile } from './profile/profile-normalisers';
import { normalizeSectionsApiResponse } from './stories/home-sections';
import { normalizeUser } from './users/user-normalisers';

const names = { username: '', firstName: '', lastName: '' };
const counts = { storiesCompleted: 0, chaptersCompleted: 0, earnedCharacters: 0 };
const wins = { ancient_rome: 0, britain: 3, colonial_america: 0, united_states: 0 };
const announced = { id: 5, title: 'Hypatia', image_url: null, release_date: '2027-03-01' };
const feed = [{ id: 3, type: 'upcoming-stories-small', objects: [announced, { id: 6 }] }];
const vote = {
  upcoming_story_vote: { label: 'Who is next?', choices: [{ id: 1, upcoming_story: { title: 'Nzinga' } }] },
  my_vote: { upcoming_story_vote_choice_id: 'first' },
};

test.each([
  [
    'a profile',
    () => normalizeProfile(read(CurrentUserReply, { id: 7, email: null, multiplayer_data: { britain: 3 } })),
    { profile: { id: 7, email: '', ...names, ...counts }, multiplayerData: wins },
  ],
  ['a user', () => normalizeUser(read(UserReply, { id: 8, first_name: null })), { id: 8, ...names, ...counts }],
  [
    'announced stories',
    () => normalizeSectionsApiResponse({ sectionsApiResponse: feed }).upcomingStories,
    [
      { id: 5, title: 'Hypatia', subtitle: '', image_url: '', release_date: '2027-03-01', chapters: [] },
      { id: 6, title: '', chapters: [] },
    ],
  ],
  ['a vote, which stays cast,', () => read(UpcomingStoryVote, vote), { ...vote, my_vote: {} }],
])('%s may lack all that can be empty', (_case, receive, expected) => {
  expect(receive()).toMatchObject(expected);
});
