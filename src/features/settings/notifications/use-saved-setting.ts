import { useRef, useState } from 'react';

import { overlayController } from '@/foundation/controller-slots';
import { COMMON_STRINGS } from '@/texts/common-strings';

/**
 * A setting that the server holds. It shows what was asked for while the change is under way, and then again what is
 * stored, so that a change which failed goes back by itself.
 */
export function useSavedSetting<Value>(storedValue: Value) {
  const [asked, setAsked] = useState<{ value: Value }>();
  const changes = useRef(0);

  async function change(value: Value, save: (onFailure: () => void) => Promise<void>) {
    const number = ++changes.current;
    setAsked({ value });
    await save(showFailure);
    if (number === changes.current) setAsked(undefined);
  }

  return { value: asked ? asked.value : storedValue, change };
}

const showFailure = () =>
  overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.somethingWentWrong });
