export { CoreTextInput } from './core-text-input';
export { DigitBox } from './digit-box';
export { OTCInput } from './otc-input';
export { PhoneInput } from './phone-input';
export { SearchInput } from './search-input';
export { Toggle } from './toggle';
