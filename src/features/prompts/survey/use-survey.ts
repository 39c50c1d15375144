import { toggleItem } from '@corvane/core-components/utilities/toggle-item';
import { useEffect, useState } from 'react';

import { AppVibrations } from '@/foundation/device/app-vibrations';

/** The answers to one step, in the order in which they were chosen. `onView` runs again for another callback. */
export function useSurvey({ onView }: { onView?: () => void } = {}) {
  const [selections, setSelections] = useState<string[]>([]);
  useEffect(() => onView?.(), [onView]);

  return {
    selections,
    hasSelections: selections.length > 0,
    clearSelections: () => setSelections([]),

    toggleOption(option: string) {
      setSelections((selected) => toggleItem(selected, option));
      AppVibrations.triggerMediumVibration();
    },
  };
}
