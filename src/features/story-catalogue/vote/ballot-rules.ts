/** What has happened to the paper on the page. `counted` is what the server has said. */
export type BallotState = {
  stage: 'open' | 'cast' | 'sent' | 'counted';
  /** The candidate under the stamp; from the cast on, nothing changes it. */
  choiceId?: number;
  stampedAt: number;
};

export const NEW_BALLOT: BallotState = { stage: 'open', stampedAt: 0 };

/** A tap that follows sooner is taken for a part of the one before. */
const STAMP_PAUSE_MS = 1000;

// Each of these gives the very ballot back that it can't change.

export const stampBallot = (ballot: BallotState, choiceId: number, now: number): BallotState =>
  ballot.stage !== 'open' || now - ballot.stampedAt < STAMP_PAUSE_MS ? ballot : { ...ballot, choiceId, stampedAt: now };

export const clearBallot = (ballot: BallotState): BallotState =>
  ballot.stage !== 'open' || ballot.choiceId === undefined ? ballot : { ...ballot, choiceId: undefined };

export const canCast = ({ stage, choiceId }: BallotState) => stage === 'open' && choiceId !== undefined;

export const castBallot = (ballot: BallotState): BallotState =>
  canCast(ballot) ? { ...ballot, stage: 'cast' } : ballot;

export const sendBallot = (ballot: BallotState): BallotState =>
  ballot.stage === 'cast' ? { ...ballot, stage: 'sent' } : ballot;

export const countBallot = (ballot: BallotState): BallotState => ({ ...ballot, stage: 'counted' });
