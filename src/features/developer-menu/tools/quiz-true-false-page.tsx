import type { TrueFalseQuiz } from '@corvane/contract/quiz';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { screenHeight } from '@/foundation/constants';
import { QuizTrueFalseScene } from '@/scenes/quiz/true-false/quiz-true-false-scene';
import type { QuizContextKind } from '@/scenes/quiz/quiz-types';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { DemoPage, DemoSection, Lines } from './demo-page';

const [TRUE_QUIZ, FALSE_QUIZ]: TrueFalseQuiz[] = [
  {
    id: 1,
    type: 'true-false',
    title: 'Did Oxford teach students before the Aztecs founded Tenochtitlan?',
    data: { description: 'Oxford was teaching by 1096. Tenochtitlan was founded in 1325.', is_true: true },
  },
  {
    id: 2,
    type: 'true-false',
    title: 'Did Napoleon win the Battle of Waterloo?',
    data: { description: 'He lost it in 1815, to Wellington and Blücher, and with it his throne.', is_true: false },
  },
];

/** A question in both of its surroundings, which is asked again by itself. */
export function DeveloperMenuQuizTrueFalsePage() {
  const { later } = useTimers();
  const cancelReset = useRef<() => void>(undefined);
  const [quizContext, setQuizContext] = useState<QuizContextKind>('chapter');
  const [quiz, setQuiz] = useState(TRUE_QUIZ);
  const [round, setRound] = useState(0);

  function resetAfter(delay: number) {
    cancelReset.current?.();
    cancelReset.current = later(() => setRound((count) => count + 1), delay);
  }

  function change(step: () => void) {
    cancelReset.current?.();
    step();
    setRound(round + 1);
  }

  return (
    <DemoPage pageName="bv.DeveloperMenuQuizTrueFalsePage" title="Quiz True/False Test">
      <DemoSection title="Quiz Context" description="Choose the quiz context to test different behaviors">
        <View style={styles.choices}>
          <Choice
            label="Chapter"
            isChosen={quizContext === 'chapter'}
            onPress={() => change(() => setQuizContext('chapter'))}
          />
          <Choice
            label="Boss Battle"
            isChosen={quizContext === 'bossBattle'}
            onPress={() => change(() => setQuizContext('bossBattle'))}
          />
        </View>
      </DemoSection>
      <DemoSection title="Quiz Variants" description="Choose a quiz to test (True or False answer)">
        <View style={styles.choices}>
          <Choice
            label="True Answer"
            title={TRUE_QUIZ.title}
            isChosen={quiz === TRUE_QUIZ}
            types={['body-16-semi-bold', 'subtext-12-regular']}
            onPress={() => change(() => setQuiz(TRUE_QUIZ))}
          />
          <Choice
            label="False Answer"
            title={FALSE_QUIZ.title}
            isChosen={quiz === FALSE_QUIZ}
            onPress={() => change(() => setQuiz(FALSE_QUIZ))}
          />
        </View>
      </DemoSection>
      <View style={styles.quiz}>
        <QuizTrueFalseScene
          key={`${quiz.id}-${round}`}
          quiz={quiz}
          quizContext={quizContext}
          onUserAnswer={(answer) => {
            console.log('onUserAnswer', answer);
            resetAfter(3000);
          }}
          onContinue={() => {
            console.log('onContinue');
            resetAfter(1000);
          }}
          isPreviousMistake={false}
        />
      </View>
      <DemoSection title="Instructions">
        <Lines
          lines={[
            '• Select True or False to answer the quiz',
            '• Chapter context: Shows feedback drawer with continue button',
            '• Boss Battle context: Auto-advances after answer',
            '• Quiz auto-resets after 3 seconds (or 1s after continue)',
            '• Check console logs for answer callbacks',
          ]}
        />
      </DemoSection>
    </DemoPage>
  );
}

type ChoiceProps = {
  label: string;
  title?: string;
  isChosen: boolean;
  types?: [label: CorvaneTextType, title: CorvaneTextType];
  onPress: () => void;
};

function Choice({
  label,
  title,
  isChosen,
  types: [labelType, titleType] = ['subtext-14-semi-bold', 'subtext-14-regular'],
  onPress,
}: ChoiceProps) {
  const { styles: themed } = useStyles(createStyleSheet);
  const textStyle = isChosen ? themed.chosenText : themed.text;
  return (
    <PressableScale
      role="button"
      aria-pressed={isChosen}
      containerStyle={styles.share}
      style={[styles.choice, isChosen ? themed.chosen : themed.other]}
      onPress={onPress}
    >
      <CorvaneText type={labelType} style={textStyle}>
        {label}
      </CorvaneText>
      {title && (
        <CorvaneText type={titleType} style={textStyle}>
          {title}
        </CorvaneText>
      )}
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: spacing.s },
  share: { flex: 1 },
  choice: { flexGrow: 1, gap: 4, padding: spacing.s, borderWidth: 1, borderRadius: borderRadius.small },
  quiz: { minHeight: 0.7 * screenHeight },
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text, success } = commonColor[colorScheme];
  return StyleSheet.create({
    chosen: { borderColor: text.inverted, backgroundColor: success.primary },
    chosenText: { color: text.inverted },
    other: { borderColor: text.secondary, backgroundColor: surfaces.surface },
    text: { color: text.primary },
  });
};
