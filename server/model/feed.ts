import type { HomeReply, HomeSectionReply } from '@corvane/contract/home';
import type { Story } from '@corvane/contract/story';
import type { UpcomingStoryVote, VoteItem } from '@corvane/contract/vote';

import { findContent, listContent, withoutContent } from './catalogue.ts';
import type { FeedVote } from './content-files.ts';
import { describePath } from './paths.ts';
import { personalise, readProgress } from './reading.ts';
import { orNotFound, Refusal } from './refusal.ts';
import type { World } from './world.ts';

export function readHome(world: World, userId: number | undefined): HomeReply {
  const { sql } = world;
  const personal = personalise(world, userId);
  const findStory = (id: number) => {
    const story = findContent(sql, 'story', id);
    return story && personal(withoutContent(story));
  };
  const findObject = (type: string, id: number) => {
    if (type.startsWith('upcoming-stories-')) return findContent(sql, 'upcoming_story', id);
    if (type.startsWith('upcoming-story-vote-')) return describeVote(world, findContent(sql, 'vote', id));
    if (type.startsWith('paths-')) return describePath(world, findContent(sql, 'path', id), userId);
    if (!type.startsWith('collections-')) return findStory(id);
    const collection = findContent(sql, 'collection', id);
    return collection && { ...collection, stories: collection.stories.flatMap((story) => findStory(story) ?? []) };
  };
  const sections = listContent(sql, 'section').map(({ objects, ...section }): HomeSectionReply => ({
    ...section,
    objects: objects.flatMap((id) => findObject(section.type, id) ?? []),
  }));
  const started = userId === undefined ? [] : listStarted(world, userId).flatMap((id) => findStory(id) ?? []);
  return { sections: started.length > 0 ? [wayBackIn(started), ...sections] : sections };
}

/** The app looks for this id: it is there exactly while a story is in progress. */
const wayBackIn = (objects: Story[]): HomeSectionReply => ({
  id: 'dive-right-back-in',
  type: 'chapters-large',
  title: 'Dive right back in',
  objects,
});

/** Stories begun and not finished, the latest first. */
const listStarted = (world: World, userId: number) =>
  [...readProgress(world, userId)]
    .filter(([, { completed }]) => !completed)
    .sort(([, one], [, other]) => other.last_read.localeCompare(one.last_read))
    .map(([id]) => id);

/** The status of a vote that runs. */
const VOTING = 1;

type VoteRow = { choice_id: number; votes: number };

/** The sample's votes and those of this server's readers. */
function countVotes({ sql }: World, vote: FeedVote) {
  const rows = sql.all<VoteRow>`select choice_id, count(*) votes from votes where vote_id = ${vote.id} group by choice_id`;
  const cast = new Map(rows.map(({ choice_id, votes }) => [choice_id, votes]));
  return vote.choices.map((choice) => ({ ...choice, votes: choice.votes + (cast.get(choice.id) ?? 0) }));
}

function describeVote(world: World, vote: FeedVote | undefined): VoteItem | undefined {
  if (!vote) return undefined;
  const [winner] = countVotes(world, vote).sort((one, other) => other.votes - one.votes);
  const isDecided = vote.status >= 2;
  return {
    id: vote.id,
    status: vote.status,
    image_url: vote.image_url,
    winner_character: isDecided
      ? findContent(world.sql, 'upcoming_story', winner.upcoming_story)?.main_character
      : null,
  };
}

const findMyVote = ({ sql }: World, voteId: number, userId: number | undefined) =>
  sql.get<{ choice_id: number }>`select choice_id from votes where vote_id = ${voteId} and user_id = ${userId}`;

/** While the vote runs, the app adds the reader's own vote by itself. */
export function readVote(world: World, id: number, userId: number | undefined): UpcomingStoryVote {
  const vote = orNotFound(findContent(world.sql, 'vote', id));
  const mine = findMyVote(world, id, userId);
  const choices = countVotes(world, vote).flatMap(({ upcoming_story, votes, ...choice }) => {
    const story = findContent(world.sql, 'upcoming_story', upcoming_story);
    if (!story) return [];
    const { title, subtitle, time_period, location, description_html, main_character } = story;
    return {
      ...choice,
      votes: vote.status === VOTING && choice.id === mine?.choice_id ? votes - 1 : votes,
      upcoming_story: { title, subtitle, time_period, location, description_html, main_character },
    };
  });
  return {
    upcoming_story_vote: { label: vote.label, end_date: vote.end_date, choices },
    my_vote: mine && { upcoming_story_vote_choice_id: mine.choice_id },
  };
}

/** Everybody has one vote. Of those without an account nobody knows who they are, so each of theirs counts. */
export function castVote(world: World, choiceId: number, userId: number | undefined) {
  const votes = listContent(world.sql, 'vote');
  const vote = orNotFound(votes.find(({ choices }) => choices.some(({ id }) => id === choiceId)));
  if (vote.status !== VOTING) throw new Refusal(400, 'This vote is closed.');
  if (findMyVote(world, vote.id, userId)) throw new Refusal(400, 'You have voted already.');
  world.sql.run`insert into votes values (${userId}, ${vote.id}, ${choiceId})`;
}
