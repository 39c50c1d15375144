import { setSoftInputMode } from '@corvane/platform/soft-input';
import { useEffect } from 'react';

/** While the screen is mounted, the Android window stays as it is when the keyboard opens. */
export const useSetAdjustNothingAndroid = () => useEffect(() => setSoftInputMode('nothing'), []);

/** While the screen is mounted, the Android window makes room for the keyboard. */
export const useSetAdjustResizeAndroid = () => useEffect(() => setSoftInputMode('resize'), []);
