import { setStorageValue } from '@/foundation/storage/storage';

import { getOnboardingStateMMKV, saveOnboardingStateToMMKV } from './stored-funnel';

test('an onboarding is found again as it was left', () => {
  const state = {
    onboardingType: 'baseline' as const,
    currentStepIndex: 7,
    selectedValues: { notificationHour: 2, chooseTopics: [{ id: 0, name: 'mesopotamia' }], age: null },
  };
  saveOnboardingStateToMMKV(state);
  expect(getOnboardingStateMMKV()).toEqual(state);
});

test.each([
  ['', null],
  ['{"currentStepIndex":', null],
  ['null', null],
  ['{"selectedValues":{}}', null],
  ['{"currentStepIndex":-1,"selectedValues":{}}', null],
  ['{"currentStepIndex":1.5,"selectedValues":{}}', null],
  ['{"currentStepIndex":1,"selectedValues":null}', null],
  [
    '{"currentStepIndex":1,"selectedValues":{"age":"55+","chooseTopics":"all"}}',
    { currentStepIndex: 1, selectedValues: { age: '55+' } },
  ],
])('of the damaged record %j, %j is used', (text, used) => {
  setStorageValue('onboarding_step', text);
  expect(getOnboardingStateMMKV()).toEqual(used);
});
