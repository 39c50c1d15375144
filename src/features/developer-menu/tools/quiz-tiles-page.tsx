/*
 * Demonstrates the quiz tiles in their plain and timeline forms, outside a real quiz. A tap marks
 * a tile as answered, and a timer takes it back, so the animation can be watched again and again.
 * Both kinds of tile share one hook for this and differ in how they turn the answered flag into a
 * look. Each tile calls the hook itself, so tapping one leaves the others alone.
 */
import { useState } from 'react';

import { QuizTileButton } from '@/scenes/quiz/choice/quiz-tile-button';
import { TimelineOrderIcon } from '@/scenes/quiz/choice/timeline-order-icon';
import { useTimers } from '@/ui/use-timers';

import { DemoPage, DemoSection, Lines } from './demo-page';

/** The tiles that answer a question, which forget the answer by themselves. */
export const DeveloperMenuQuizTilesPage = () => (
  <DemoPage pageName="bv.DeveloperMenuQuizTilesPage" title="Quiz Tile Button Tests">
    <DemoSection title="Standard Selectable Button" description="Tap to see selected state (resets after 2s)">
      <PlainTile />
    </DemoSection>
    <DemoSection
      title="Timeline Buttons"
      description={
        'Top: Correct animation (green) • Bottom: Incorrect animation (red)\nBoth go back to the question mark after 3s'
      }
    >
      <TimelineTile text="The first Olympic Games" answer="correct" order="1" />
      <TimelineTile text="The fall of Troy" answer="incorrect" order="2" />
    </DemoSection>
    <DemoSection title="Animation Flow">
      <Lines
        lines={[
          '1. Tap a timeline button',
          '2. The question mark disappears',
          '3. Circle pops (neutral color)',
          '4. After 400ms: Border + icon background change color',
          '5. Number fades in and pops',
          '6. After 3s everything goes back to the question mark',
        ]}
      />
    </DemoSection>
  </DemoPage>
);

function PlainTile() {
  // The 2000 milliseconds match the 2s promised in the section's description; change them
  // together.
  const { isAnswered, answer } = useShortAnswer(2000);
  return (
    <QuizTileButton
      text="This is a standard selectable option"
      state={isAnswered ? 'selected' : 'default'}
      onPress={answer}
    />
  );
}

type TimelineTileProps = { text: string; answer: 'correct' | 'incorrect'; order: '1' | '2' };

/**
 * The `answer` prop is renamed to `result` because the hook returns a function called `answer`.
 */
function TimelineTile({ text, answer: result, order }: TimelineTileProps) {
  // Until the tap the icon shows "?" and `isCorrect` is false even for the right tile, so the
  // outcome isn't given away. After 3000 milliseconds all of it goes back together.
  const { isAnswered, answer } = useShortAnswer(3000);
  return (
    <QuizTileButton
      text={text}
      state={isAnswered ? result : 'default'}
      icon={
        <TimelineOrderIcon
          value={isAnswered ? order : '?'}
          isSelected={isAnswered}
          isCorrect={isAnswered && result === 'correct'}
        />
      }
      onPress={answer}
    />
  );
}

function useShortAnswer(duration: number) {
  const { later } = useTimers();
  const [isAnswered, setIsAnswered] = useState(false);
  function answer() {
    // Taps on an answered tile are ignored, so they neither start a second timer nor extend the
    // first. With 2000 milliseconds, a tap at 0 and another at 1500 still end at 2000.
    if (isAnswered) return;
    setIsAnswered(true);
    // The timer comes from `useTimers` and clears the flag, which makes the tile ready for the
    // next tap.
    later(() => setIsAnswered(false), duration);
  }
  return { isAnswered, answer };
}
