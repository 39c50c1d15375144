import type { OnboardingSelectedValues, PersistedOnboardingState } from '@/store/onboarding/stored-funnel';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';

export type ContinueButtonVisibility = 'enabled' | 'invisible';
export type FooterSecondaryButton = { title: string; onPress: () => void };

/** Where somebody is in the onboarding, their answers, and how the current step wants its header and footer. */
export type OnboardingState = Required<PersistedOnboardingState> & {
  continueCallback: () => void;
  /** "invisible" hides the whole footer. */
  continueButtonVisibility: ContinueButtonVisibility;
  continueButtonDisabled: boolean;
  continueButtonText: string;
  footerSecondaryButton: FooterSecondaryButton | null;
  isHeaderVisible: boolean;
  isHeaderOverPicture: boolean;
  /** Keeps the room of a hidden header. */
  isTopPaddingEnabled: boolean;
  footerPulsatingState: string;
};

/** The action that changes a field of its own. */
const FIELDS = {
  'set-continue-callback': 'continueCallback',
  'set-continue-button-visibility': 'continueButtonVisibility',
  'set-continue-button-text': 'continueButtonText',
  'set-continue-button-disabled': 'continueButtonDisabled',
  'set-header-visibility': 'isHeaderVisible',
  'set-is-header-over-picture': 'isHeaderOverPicture',
  'set-footer-pulsating-state': 'footerPulsatingState',
  'set-is-top-padding-enabled': 'isTopPaddingEnabled',
  'set-footer-secondary-button': 'footerSecondaryButton',
} as const satisfies Record<string, keyof OnboardingState>;

type Fields = typeof FIELDS;
type FieldAction = {
  [Type in keyof Fields]: { type: Type; payload: { value: OnboardingState[Fields[Type]] } };
}[keyof Fields];
type AnswerAction = {
  [Key in keyof OnboardingSelectedValues]-?: {
    type: 'set-selected-value';
    payload: { key: Key; value: OnboardingSelectedValues[Key] };
  };
}[keyof OnboardingSelectedValues];

export type OnboardingAction =
  FieldAction | AnswerAction | { type: 'set-step'; payload: { currentStepIndex: number } } | { type: 'clear-state' };

export const initialState = (): OnboardingState => ({
  onboardingType: 'baseline',
  currentStepIndex: 0,
  selectedValues: {
    mainFocus: null,
    notificationHour: null,
    surveyAnswer: null,
    surveyAnswerOther: null,
    isSkipped: false,
    demoStorySkipped: false,
    isTopicsSkipped: false,
    age: null,
    chooseTopics: null,
    storyQuestion1: null,
    storyQuestion2: null,
    storyQuestion3: null,
    storyQuestion1Text: null,
    storyQuestion2Text: null,
    storyQuestion3Text: null,
    hasAcceptedNotificationsPermission: false,
    corvaneCharacter: null,
  },
  continueCallback: () => {},
  continueButtonVisibility: 'enabled',
  continueButtonDisabled: false,
  continueButtonText: ACTIONS_STRINGS.continue,
  footerSecondaryButton: null,
  isHeaderVisible: true,
  isHeaderOverPicture: false,
  isTopPaddingEnabled: true,
  footerPulsatingState: 'enabled',
});

export function onboardingInitialReducer(state: OnboardingState, action: OnboardingAction): OnboardingState {
  switch (action.type) {
    case 'set-step':
      return change(state, action.payload);
    case 'set-selected-value': {
      const { key, value } = action.payload;
      return change(state, { selectedValues: change(state.selectedValues, { [key]: value }) });
    }
    case 'clear-state':
      return initialState();
    default:
      return action.type in FIELDS ? change(state, { [FIELDS[action.type]]: action.payload.value }) : state;
  }
}

/** The same record when nothing differs, so that a step may repeat its wishes without another render. */
function change<Whole extends object>(whole: Whole, part: Partial<Whole>): Whole {
  const changed = { ...whole, ...part };
  const keys = Object.keys(part) as (keyof Whole)[];
  return keys.every((key) => key in whole && Object.is(whole[key], changed[key])) ? whole : changed;
}
