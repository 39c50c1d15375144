import { getDeviceId, getDeviceNames } from '@corvane/platform/device-info';
import { Platform } from 'react-native';

/** Not a number anywhere but on Android, so that every comparison below is false there. */
const apiLevel = () => (Platform.OS === 'android' ? Number.parseInt(String(Platform.Version), 10) : NaN);

export const isUnderAndroid9 = () => apiLevel() < 28;
export const isUnderAndroid11 = () => apiLevel() <= 29;
export const isAndroid12 = () => apiLevel() === 31 || apiLevel() === 32;
export const isOverAndroid13 = () => apiLevel() >= 33;
export const isAndroid14OrNewer = isOverAndroid13;

/** Android has had a dark setting since version 10; other systems that run the app all have one. */
export const isOSSupportingDarkMode = () => Platform.OS !== 'android' || apiLevel() >= 29;

export const getDeviceModelIdentifier = () => getDeviceNames().find(Boolean) ?? '';
export const getDeviceUniqueIdAsync = getDeviceId;
/** The carrier isn't read. */
export const getCarrierNameAsync = async () => '';
