export type DemoLesson = {
  /** Of the story that teaches it. */
  id: number;
  /** The moral in one sentence. */
  frontCard: string;
  /** What it may mean for the reader, in a few paragraphs. */
  backCard: string;
};

export const DEMO_LESSONS: DemoLesson[] = [
  {
    id: 45,
    frontCard: 'When they all say no here, ask in another language.',
    backCard: `Every flying school that Bessie asked in America said no. So did the first one in France. The next one said yes.

She couldn’t change what the schools thought of her. She could learn French. That part was up to her, and she did it first.

A refusal sounds like an answer about you. Mostly it’s an answer about whoever gave it, on that day.

Think of something that you have stopped asking for. How many people did you really ask? The next one may live in a small port on the Channel.`,
  },
  {
    id: 32,
    frontCard: 'Once you have found the way out, go back for somebody.',
    backCard: `Harriet had reached Pennsylvania. She was free, and she could have stayed. She went back about thirteen times.

She could neither read nor write, and her only money was her wages. But she knew the way. That was what the others needed.

Few of us will ever flee as she did. Still, you have found your way through something: an illness, a debt, a first year in a strange town.

Somebody is at the start of that way now. You needn’t carry them. Tell them that there is one, and walk a part of it with them.`,
  },
  {
    id: 44,
    frontCard: 'The less you need, the less anybody can offer you.',
    backCard: `Alexander could have given him anything, and had nothing that Diogenes wanted. For once, it was the king who stood in the way.

If the stories are true, Diogenes had practised. First he did without a house, then without a cup. He even practised being refused.

You needn’t move into a jar. But what you can’t do without has a hold on you, and so has whoever could take it away.

Try it with something small. Leave it at home for a day, and see which of you is missed. You can always go back for the cup.`,
  },
];
