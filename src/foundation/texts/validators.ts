export { isValidEmail as validateEmail } from '@corvane/core-components/utilities/validators';

type Text = string | null | undefined;

export const validatePassword = (text: string) => text.length <= 128;
export const validateSignUpPassword = (text: string) => text.length >= 4 && text.length <= 128;
export const validateFirstName = (text: Text) => typeof text === 'string' && text.length <= 30;
export const validateLastName = (text: Text) => typeof text === 'string' && text.length <= 100;
export const validateLocation = (text: string) => text.length <= 100;
