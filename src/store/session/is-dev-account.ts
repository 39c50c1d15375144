import { APP_ENV } from '@/foundation/build/environment';

import { store } from '../store';

/** Developers see what customers don't yet; preview builds count as theirs. */
export const isDevAccount = () => store.getState().profile.userType === 'developer' || APP_ENV !== 'main';
