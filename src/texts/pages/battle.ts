export const BATTLE_TEXTS = {
  /** For screen readers: the card shows the wins as a trophy and a number. */
  topicCard: (title: string, wins: number) => `${title}, ${wins} ${wins === 1 ? 'win' : 'wins'}`,
};
