import { Character } from './character.ts';
import { type Static, Type } from './schema.ts';
import { UpcomingStory } from './story.ts';

/** A vote as the home feed shows it. */
export const VoteItem = Type.Object({
  id: Type.Integer(),
  status: Type.Integer({ description: '0 draft, 1 voting, 2 results, 3 finished' }),
  image_url: Type.Optional(Type.String()),
  winner_character: Type.Optional(Type.Nullable(Character)),
});
export type VoteItem = Static<typeof VoteItem>;

const { title, subtitle, time_period, location, description_html, main_character } = UpcomingStory.properties;

export const UpcomingStoryVoteChoice = Type.Object({
  id: Type.Integer(),
  votes: Type.Optional(Type.Nullable(Type.Integer())),
  upcoming_story: Type.Object({ title, subtitle, time_period, location, description_html, main_character }),
});
export type UpcomingStoryVoteChoice = Static<typeof UpcomingStoryVoteChoice>;

/** `my_vote` is absent until the reader has voted. While the vote runs, `votes` don't count it. */
export const UpcomingStoryVote = Type.Object({
  upcoming_story_vote: Type.Object({
    label: Type.String(),
    end_date: Type.Optional(Type.String()),
    choices: Type.Array(UpcomingStoryVoteChoice),
  }),
  // Without a readable id it still says that the reader has voted.
  my_vote: Type.Optional(Type.Nullable(Type.Object({ upcoming_story_vote_choice_id: Type.Optional(Type.Integer()) }))),
});
export type UpcomingStoryVote = Static<typeof UpcomingStoryVote>;

export const VoteBody = Type.Object({ upcoming_story_vote_choice_id: Type.Integer() });
export type VoteBody = Static<typeof VoteBody>;
