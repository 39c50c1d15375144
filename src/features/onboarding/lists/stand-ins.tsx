import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import type { HistoricalFigure } from '@/store/onboarding/setup-story-pick-controller';
import type { OnboardingSelectedValues } from '@/store/onboarding/stored-funnel';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';

// Stand-in: plain texts and buttons, until the steps themselves are built.

type TitleProps = {
  title: string;
  subtitle?: string | { text: string; isBold?: boolean }[];
  icon?: ReactNode;
  titleTextType?: CorvaneTextType;
  content: ReactNode;
  contentAlign: 'flex-start' | 'center';
  disablePadding?: boolean;
  onSkipPress?: () => void;
};

export const OnboardingTitleWithContentStep = ({ title, subtitle, content, onSkipPress }: TitleProps) => (
  <View>
    <CorvaneText role="heading">{title}</CorvaneText>
    <CorvaneText>{typeof subtitle === 'string' ? subtitle : subtitle?.map(({ text }) => text)}</CorvaneText>
    {content}
    {onSkipPress && <SecondaryButton text="I'm not sure, skip" onPress={onSkipPress} />}
  </View>
);

type CardsProps = {
  options: { title: string; value: string }[];
  selectedValue: string | null;
  onPress: (value: string) => void;
};

export const OnboardingFullRowCards = ({ options, onPress }: CardsProps) =>
  options.map(({ title, value }) => <SecondaryButton key={value} text={title} onPress={() => onPress(value)} />);

export const OnboardingLargeCards = (
  props: CardsProps & {
    cardSize: number;
    titleTextType?: CorvaneTextType;
    options: { title: string; value: string; image: ReactNode }[];
  },
) => <OnboardingFullRowCards {...props} />;

export const OnboardingRiveAnimation = (_props: { resourceName: string; animationName: string }) => null;
export const OnboardingFullWidthImage = (_props: { source?: number; subtitle?: string }) => null;
export const OnboardingStoryQuestionImage = (_props: { source: number }) => null;
export const OnboardingCarouselRow = () => null;

type Topics = NonNullable<OnboardingSelectedValues['chooseTopics']>;

export const OnboardingChooseTopicsStep = ({ setTopics }: { setTopics: (topics: Topics) => void }) => (
  <SecondaryButton
    text="Ancient Civilizations"
    onPress={() => setTopics(['mesopotamia', 'ancient-egypt', 'indus-valley'].map((name, id) => ({ id, name })))}
  />
);

type SearchingProps = { subtitle: string; onMountCallback?: () => void; onNextPress: () => void };

export function OnboardingSearchingStep({ subtitle, onMountCallback, onNextPress }: SearchingProps) {
  const search = useEffectEvent(() => {
    onMountCallback?.();
    return setTimeout(() => onNextPress(), 10_800);
  });
  useEffect(() => {
    const timer = search();
    return () => clearTimeout(timer);
  }, []);
  return <CorvaneText>{subtitle}</CorvaneText>;
}

type SurveyProps = {
  onSelectedAnswerCallback: (answer: string) => void;
  onInputOtherAnswerCallback: (text: string) => void;
};

export const OnboardingSurveyComingStep = ({ onSelectedAnswerCallback }: SurveyProps) => (
  <SecondaryButton text="Instagram" onPress={() => onSelectedAnswerCallback('Instagram')} />
);

type HourProps = { initialSelectedIndex: number | null; setSelectedIndex: (index: number) => void };

export const OnboardingNotificationsHourPickerStep = ({ setSelectedIndex }: HourProps) => (
  <SecondaryButton text="8 AM" onPress={() => setSelectedIndex(2)} />
);

export const chooseCorvaneContinueHandlerRef: { current: (() => void) | null } = { current: null };

type GuideProps = {
  firstQuestionAnswer?: string | null;
  secondQuestionAnswer?: string | null;
  thirdQuestionAnswer?: string | null;
  onMoveToNextStep: () => void;
  onChooseCharacterCallback: (figure: HistoricalFigure) => void;
};

export function OnboardingChooseCorvaneStep({ onMoveToNextStep }: GuideProps) {
  useEffect(() => {
    chooseCorvaneContinueHandlerRef.current = onMoveToNextStep;
  });
  return null;
}

export const OnboardingDemoStoryStep = ({ onMoveToNextStep }: { onMoveToNextStep: () => void }) => (
  <SecondaryButton text="Skip" onPress={onMoveToNextStep} />
);
