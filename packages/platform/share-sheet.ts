import { Share } from 'react-native';

export const hasShareSheet = () => true;

/** Ends when the sheet is done, whether or not anything was shared. */
export const openShareSheet = async (text: string) => void (await Share.share({ message: text }));
