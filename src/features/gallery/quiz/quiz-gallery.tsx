import type { Quiz } from '@corvane/contract/quiz';
import { type ReactElement, useState } from 'react';
import { Modal, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { CloseThickSvg } from '@/artwork/drawings';
import { SCREEN_HEADER_MARGIN_WITH_PADDING } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { useStyles } from '@/ui/use-styles';

import { GallerySection } from '../gallery-section';
import { QuizzesSceneContext, useQuizzesSceneContext } from '@/scenes/quiz/chapter/quizzes-scene-context';
import { SampleMatch } from './sample-match';
import { SAMPLE_QUIZZES } from './sample-quizzes';
import { getQuizComponent } from '@/scenes/quiz/get-quiz-component';
import { QuizzesIntroScene } from '@/scenes/quiz/intro/quizzes-intro-scene';

type Close = () => void;

const ask = (position: number) => (close: Close) => <Question quiz={SAMPLE_QUIZZES[position]} onContinue={close} />;

const EXAMPLES: Record<string, (close: Close) => ReactElement> = {
  'Quizzes intro': (close) => <QuizzesIntroScene navigation={{ moveToNextScene: close }} />,
  'True or false': ask(0),
  'Binary choice': ask(1),
  'Multiple choice': ask(2),
  Timeline: ask(3),
  'Character picker': ask(4),
  'Match of ten questions': (close) => <SampleMatch onClose={close} />,
};

/** Every kind of quiz, each on a screen of its own as in a story. */
export function QuizGallery() {
  const { colorScheme } = useStyles();
  const [example, setExample] = useState<string>();
  const close = () => setExample(undefined);
  return (
    <GallerySection title="Quizzes">
      {Object.keys(EXAMPLES).map((name) => (
        <SecondaryButton key={name} text={name} onPress={() => setExample(name)} />
      ))}
      <Modal visible={example !== undefined} onRequestClose={close}>
        <GestureHandlerRootView
          style={[styles.screen, { backgroundColor: commonColor[colorScheme].surfaces.background }]}
        >
          {example && EXAMPLES[example](close)}
          <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={close} style={styles.close}>
            <CloseThickSvg width={18} height={18} stroke={commonColor[colorScheme].text.disabled} />
          </IconButton>
        </GestureHandlerRootView>
      </Modal>
    </GallerySection>
  );
}

/** A chapter of one question, which counts nowhere. */
function Question({ quiz, onContinue }: { quiz: Quiz; onContinue: () => void }) {
  const idleChapter = useQuizzesSceneContext();
  const chapter = { ...idleChapter, numberOfContents: 1, goToNext: onContinue, isQuizAPreviousMistake: () => false };
  return <QuizzesSceneContext value={chapter}>{getQuizComponent(quiz, 'chapter')}</QuizzesSceneContext>;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  close: { position: 'absolute', top: SCREEN_HEADER_MARGIN_WITH_PADDING, right: spacing.m },
});
