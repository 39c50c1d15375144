import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';

import { IS_SMALL_DEVICE } from '@/ui/is-small-device';

import type { QuizTileState, TimelineEventName } from '../quiz-types';
import { QuizTileButton } from './quiz-tile-button';
import type { QuizTileColorProps } from './quiz-tile-colors';

export type AnswerListProps = {
  disabled: boolean;
  /** Of a title by its place in the list, or of a timeline's event. */
  getButtonState: (option: number | TimelineEventName) => QuizTileState;
  answersListStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  tileButtonStyles: QuizTileColorProps;
};

type TitleListProps = AnswerListProps & {
  answers: readonly { title: string }[];
  onSelectAnswer: (index: number) => void;
};

export function QuizMultipleChoiceList({
  answers,
  onSelectAnswer,
  disabled,
  getButtonState,
  answersListStyle,
  buttonStyle,
  tileButtonStyles,
}: TitleListProps) {
  return (
    <AnswerScrollView contentContainerStyle={answersListStyle}>
      {answers.map(({ title }, index) => (
        <QuizTileButton
          key={index}
          text={title}
          state={getButtonState(index)}
          disabled={disabled}
          onPress={() => onSelectAnswer(index)}
          containerStyle={buttonStyle}
          isLow={IS_SMALL_DEVICE && answers.length > 2}
          {...tileButtonStyles}
        />
      ))}
    </AnswerScrollView>
  );
}

/** The Tab key would stop at the list itself while its answers are disabled. */
export const AnswerScrollView = (props: ScrollViewProps) => (
  <ScrollView tabIndex={-1} showsVerticalScrollIndicator={false} {...props} />
);

/** One answer alone is no choice. */
export const QuizBinaryChoiceList = (props: TitleListProps) =>
  props.answers.length < 2 ? null : <QuizMultipleChoiceList {...props} />;
