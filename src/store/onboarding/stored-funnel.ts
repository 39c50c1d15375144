import { read } from '@corvane/contract/read';
import { type Static, Type } from '@corvane/contract/schema';

import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

const text = Type.Optional(Type.Nullable(Type.String()));
const flag = Type.Optional(Type.Boolean());

/** An answer that an earlier version didn't ask for is absent. */
const SelectedValues = Type.Object({
  mainFocus: text,
  /** An index into the hours that the picker offers. */
  notificationHour: Type.Optional(Type.Nullable(Type.Integer({ minimum: 0 }))),
  surveyAnswer: text,
  surveyAnswerOther: text,
  isSkipped: flag,
  demoStorySkipped: flag,
  isTopicsSkipped: flag,
  age: text,
  chooseTopics: Type.Optional(
    Type.Nullable(
      Type.Array(
        Type.Object({
          id: Type.Integer({ description: 'the place among the chosen ones' }),
          name: Type.String({ description: 'the id of a topic or category' }),
        }),
      ),
    ),
  ),
  storyQuestion1: text,
  storyQuestion2: text,
  storyQuestion3: text,
  storyQuestion1Text: text,
  storyQuestion2Text: text,
  storyQuestion3Text: text,
  hasAcceptedNotificationsPermission: flag,
  corvaneCharacter: Type.Optional(Type.Nullable(Type.Object({ id: Type.Integer(), name: Type.String() }))),
});

const PersistedState = Type.Object({
  onboardingType: Type.Optional(
    Type.Union(Type.Literal('baseline'), Type.Literal('story-flow'), Type.Literal('non-story-flow')),
  ),
  currentStepIndex: Type.Integer({ minimum: 0 }),
  selectedValues: SelectedValues,
});

export type OnboardingSelectedValues = Static<typeof SelectedValues>;
export type PersistedOnboardingState = Static<typeof PersistedState>;
export type OnboardingType = NonNullable<PersistedOnboardingState['onboardingType']>;

/** The onboarding that somebody has left half-way. A damaged record counts as none. */
export function getOnboardingStateMMKV(): PersistedOnboardingState | null {
  try {
    return read(PersistedState, JSON.parse(getStorageValue('onboarding_step') ?? ''));
  } catch {
    return null;
  }
}

export const loadOnboardingStateFromMMKV = getOnboardingStateMMKV;

export function saveOnboardingStateToMMKV(state: PersistedOnboardingState) {
  const { onboardingType, currentStepIndex, selectedValues } = state;
  try {
    setStorageValue('onboarding_step', JSON.stringify({ onboardingType, currentStepIndex, selectedValues }));
  } catch {
    // The onboarding goes on without a memory.
  }
}

export function clearOnboardingMMKV() {
  try {
    setStorageValue('onboarding_step', undefined);
  } catch {
    // It is offered once more.
  }
}
