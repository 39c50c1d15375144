export { CoreTextInput } from './core-text-input';
export { DigitBox } from './digit-box';
export { OTCInput } from './otc-input';
