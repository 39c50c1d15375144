import { Platform } from 'react-native';

/** Props of a view that stays mounted while neither focus nor screen reader may enter it. */
export const OUT_OF_REACH: object = Platform.OS === 'web' ? { inert: true } : { 'aria-hidden': true };
