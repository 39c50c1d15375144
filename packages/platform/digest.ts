import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

/** By which a text can be known again without being kept. Rejects in a browser that doesn't trust the page's address. */
export const createDigest = (text: string) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
