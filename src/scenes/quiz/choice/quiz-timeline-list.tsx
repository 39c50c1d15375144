/*
 * Shows the events of a timeline quiz as tiles with an order badge and reports a tapped one by its
 * event name. The tiles stand in the order of events, while the numbers come from the quiz, so a
 * shuffled list doesn't alter them. Selection and tile states come in through props.
 */
import type { TimelineQuiz } from '@corvane/contract/quiz';

import { getFirstEvent } from '../judging';
import type { TimelineEvent, TimelineEventName } from '../quiz-types';
import { type AnswerListProps, AnswerScrollView } from './quiz-answer-lists';
import { QuizTileButton } from './quiz-tile-button';
import { TimelineOrderIcon } from './timeline-order-icon';

type QuizTimelineListProps = AnswerListProps & {
  quiz: TimelineQuiz;
  events: readonly TimelineEvent[];
  timelineSelectedEvent?: TimelineEventName;
  onSelectEvent: (event: TimelineEventName) => void;
  iconColor: string;
};

/** The choice reveals the order of both events. */
export function QuizTimelineList({
  quiz,
  events,
  timelineSelectedEvent,
  onSelectEvent,
  iconColor,
  disabled,
  getButtonState,
  answersListStyle,
  buttonStyle,
  tileButtonStyles,
}: QuizTimelineListProps) {
  // One choice, right or wrong, turns the badges of both events from ? to their numbers.
  const isRevealed = timelineSelectedEvent !== undefined;
  return (
    <AnswerScrollView contentContainerStyle={answersListStyle}>
      {events.map(({ text, event }) => {
        // If is_reference_event_first is false, the compared event gets 1 and the reference event
        // 2, wherever they stand in the list.
        const isFirst = event === getFirstEvent(quiz);
        // Tile and badge share this one state, so their highlights can't disagree.
        const state = getButtonState(event);
        // The event name is the key because the two texts may be equal.
        return (
          <QuizTileButton
            key={event}
            text={text}
            state={state}
            disabled={disabled}
            onPress={() => onSelectEvent(event)}
            containerStyle={buttonStyle}
            icon={
              <TimelineOrderIcon
                value={isRevealed ? (isFirst ? '1' : '2') : '?'}
                isSelected={state !== 'default'}
                isCorrect={state === 'correct'}
                neutralColor={iconColor}
                textColor={tileButtonStyles.timelineTextColor}
              />
            }
            {...tileButtonStyles}
          />
        );
      })}
    </AnswerScrollView>
  );
}
