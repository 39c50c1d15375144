import { findAccountByUsername } from '../model/accounts.ts';
import { MEDIA } from '../model/content-files.ts';
import { type NotificationContent, notify } from '../model/notifications.ts';
import { orNotFound } from '../model/refusal.ts';
import { daysAgo, type World } from '../model/world.ts';

export const WHATS_NEW = {
  title: 'New in Corvane',
  messages: [
    {
      title: 'Battles with other readers',
      description: 'Ten questions, one opponent, four parts of history to choose from.',
      image_url: `${MEDIA}media/figure-nzinga.webp`,
      route: '/multiplayer_battle',
    },
    {
      title: 'Your vote decides',
      description: 'Three names stand on the ballot. The one with the most votes gets the next story.',
      image_url: `${MEDIA}media/figure-ada.webp`,
      route: null,
    },
    {
      title: 'A break without a loss',
      description: 'A freeze keeps your streak alive on a day without a story.',
      image_url: `${MEDIA}media/figure-hokusai.webp`,
      route: null,
    },
  ],
};

const photoOf = (name: string) => `${MEDIA}people/${name}.webp`;

/** One for each footer and each way in which a press is answered. */
const describeSamples = (readerId: number, idOf: (username: string) => number): NotificationContent[] => [
  {
    title: 'Ines follows you',
    body: 'Follow her back, and see each other’s streaks.',
    avatar_url: photoOf('ines'),
    tracking_id: 'social_follow',
    destination_app_screen: 'profile_screen',
    resource_id: idOf('ines'),
  },
  {
    title: 'Ines follows Tomasz',
    body: 'He has finished three stories. Perhaps you know him?',
    avatar_url: photoOf('tomasz'),
    tracking_id: 'social_suggest_follow_from_following',
    destination_app_screen: 'profile_screen',
    resource_id: idOf('tomasz'),
  },
  {
    title: 'Amara is followed by people you know',
    avatar_url: photoOf('amara'),
    tracking_id: 'social_suggest_follow_from_followers',
    destination_app_screen: 'profile_screen',
    resource_id: String(idOf('amara')),
  },
  {
    title: 'Henrik has finished Cleopatra',
    body: 'Three chapters, and you can talk about the end.',
    avatar_url: photoOf('henrik'),
    tracking_id: 'social_content_read_by_user',
    destination_path: '/story/14',
    resource_id: idOf('henrik'),
  },
  { title: 'Somebody followed you, and left', tracking_id: 'social_follow', destination_app_screen: 'profile_screen' },
  {
    title: 'Your friends are reading about #Rome',
    body: 'Four of them this week.',
    tracking_id: 'social_following_content_trending_in_unfollowed_topic',
  },
  { title: 'You are third in Ancient Rome', tracking_id: 'topics_leaderboard_evolution' },
  {
    title: 'Your page has something to show',
    body: 'Share it with those who don’t read here yet.',
    tracking_id: 'profile_milestone',
    destination_app_screen: 'profile_screen',
    resource_id: readerId,
    open_share_modal: true,
  },
  { title: 'A thought worth passing on', destination_app_screen: 'stash_screen', open_share_modal: true },
  {
    title: 'An article that the app no longer opens',
    body: 'Its path leads to a story, and still nothing opens.',
    tracking_id: 'social_follow',
    destination_app_screen: 'article_screen_by_id',
    destination_path: '/story/14',
    resource_id: idOf('mei'),
  },
  {
    title: 'Your reading list has arrived',
    tracking_id: 'import_reminder',
    destination_app_screen: 'article_screen_by_id',
    destination_path: '/path/701',
    resource_id: 12,
  },
  {
    title: 'The votes are counted',
    body: 'One of three names will be the next story. It was close until the last evening, when the lead changed hands twice; then the late votes came in, and nobody at the ballot box wanted to go home before the last of them had been read out.',
    avatar_url: `${MEDIA}media/portrait-ada.webp`,
    destination_path: '/upcomingstoryvote/602/result',
  },
  { title: 'Whose story is next?', destination_path: '/upcomingstoryvote/601' },
  { title: 'All quiet today', body: 'This one only takes away what lies over the page.', destination_path: '/' },
  { title: 'Made for a later version', destination_path: '/time-machine/1453' },
  { body: 'Only a body, and nowhere to go.' },
];

/** The newest first, from this minute back to months ago. Every third was read. */
export function fillNotifications(world: World, readerId: number, count: number) {
  const idOf = (username: string) => orNotFound(findAccountByUsername(world, username)).id;
  const samples = describeSamples(readerId, idOf);
  world.sql.run`delete from notifications where user_id = ${readerId}`;
  for (let place = count - 1; place >= 0; place--) {
    const { title, ...sample } = samples[place % samples.length];
    const round = Math.floor(place / samples.length) + 1;
    const minutesAgo = 10 * place ** 2;
    const content = { ...sample, title: title && round > 1 ? `${title} (${round})` : title };
    notify(daysAgo(world, minutesAgo / (24 * 60)), readerId, content);
  }
  world.sql.run`update notifications set was_clicked = 1 where user_id = ${readerId} and id % 3 = 1`;
}
