export { CoreChoiceButton } from './core-choice-button';
export { CoreQuestionBubble } from './core-question-bubble';
export { CoreQuestionSheet } from './core-question-sheet';
export { CoreQuestionSheetBackdrop } from './core-question-sheet-backdrop';
