import type { UpcomingStoryVoteChoice } from '@corvane/contract/vote';

export type Standing = {
  choiceId: number;
  story: UpcomingStoryVoteChoice['upcoming_story'];
  votes: number;
  /** Whole numbers, which add up to 100 as soon as anybody has voted. */
  percentage: number;
  isSelected: boolean;
};

/** The candidates by their votes, the first one first. The reader's own vote is added here: the counts come without it. */
export function getStandings(choices: UpcomingStoryVoteChoice[], selectedChoiceId?: number): Standing[] {
  const counted = choices
    .map(({ id, votes, upcoming_story }) => {
      const isSelected = id === selectedChoiceId;
      return {
        choiceId: id,
        story: upcoming_story,
        votes: (votes ?? 0) + (isSelected ? 1 : 0),
        isSelected,
      };
    })
    .sort((one, other) => other.votes - one.votes);
  const total = choices.reduce((sum, { votes }) => sum + (votes ?? 0), selectedChoiceId === undefined ? 0 : 1);
  if (total === 0) return counted.map((row) => ({ ...row, percentage: 0 }));

  // In whole numbers: a share such as 29 of 100 would be a little less than 29 % otherwise.
  const shares = counted.map((row, place) => ({ place, remainder: (100 * row.votes) % total }));
  const wholePercent = counted.map(({ votes }, place) => (100 * votes - shares[place].remainder) / total);
  const leftover = 100 - wholePercent.reduce((sum, percentage) => sum + percentage, 0);
  const roundedUp = new Set(
    shares
      .sort((one, other) => other.remainder - one.remainder || other.place - one.place)
      .slice(0, leftover)
      .map(({ place }) => place),
  );
  return counted.map((row, place) => ({ ...row, percentage: wholePercent[place] + (roundedUp.has(place) ? 1 : 0) }));
}

/** From left to right: the second, the first, the third. */
export const arrangePodium = ([first, second, ...others]: Standing[]) =>
  [second, first, ...others].filter((standing) => standing !== undefined);
