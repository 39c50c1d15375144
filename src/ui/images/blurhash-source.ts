import type { ImageSource } from 'expo-image';

/** A blurred placeholder, for a picture's `placeholder`. Phones draw it themselves. */
export const getBlurhashSource = (blurhash: string): ImageSource => ({ blurhash });
