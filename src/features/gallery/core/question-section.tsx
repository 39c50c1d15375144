import {
  CoreAnimatedChoiceBox,
  CoreChoiceButton,
  CoreQuestionBubble,
  CoreQuestionSheet,
  ElevatedButton,
} from '@corvane/core-components';
import { type ComponentRef, useRef, useState } from 'react';
import { View } from 'react-native';

import { GallerySection } from '../gallery-section';
import { SAMPLE_PICTURE } from '../sample-picture';
import { AlwaysLight } from './always-light';

const QUESTION = 'What did the caravans carry north?';
const CHOICES = [
  { id: 'glass', text: 'Glass beads', order: 2 },
  { id: 'salt', text: 'Salt', subtext: 'In slabs as long as an arm', order: 0 },
  { id: 'gold', text: 'Gold dust', order: 1 },
];
const MASCOT = { uri: SAMPLE_PICTURE };
const nothing = () => {};

export function QuestionSection() {
  const sheet = useRef<ComponentRef<typeof CoreQuestionSheet>>(null);
  const [answer, setAnswer] = useState<string | number>('');
  const [round, setRound] = useState(0);
  return (
    <AlwaysLight>
      <GallerySection title="Core questions">
        <ElevatedButton isFullWidth onPress={() => sheet.current?.present()}>
          {answer ? `Answered: ${answer}` : 'Ask'}
        </ElevatedButton>
        <CoreQuestionSheet
          ref={sheet}
          question={QUESTION}
          choices={CHOICES}
          mascotImageSource={MASCOT}
          onChoiceSelect={(id) => {
            setAnswer(id);
            sheet.current?.dismiss();
          }}
        />
        <View style={{ padding: 24, backgroundColor: '#337FBA' }}>
          <CoreQuestionBubble question={QUESTION} />
        </View>
        <CoreChoiceButton choice={CHOICES[1]} onPress={nothing} style={{ backgroundColor: '#A1D8FF' }} />
        <ElevatedButton isFullWidth variant="flat" onPress={() => setRound(round + 1)}>
          Let the answers fall
        </ElevatedButton>
        <View key={round} style={{ gap: 12 }}>
          {CHOICES.map((choice, index) => (
            <CoreAnimatedChoiceBox
              key={choice.id}
              choice={choice}
              index={index}
              totalChoices={CHOICES.length}
              staggerDelay={100}
            />
          ))}
        </View>
      </GallerySection>
    </AlwaysLight>
  );
}
