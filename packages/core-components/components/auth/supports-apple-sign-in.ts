/*
 * Answers from the platform alone: true on iOS, false elsewhere.
 */
import { Platform } from 'react-native';

export const supportsAppleSignIn = () => Platform.OS === 'ios';
