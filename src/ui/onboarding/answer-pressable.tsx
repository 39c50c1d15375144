import type { ComponentProps } from 'react';

import { AppVibrations } from '@/foundation/device/app-vibrations';

import { PressableScale } from '../buttons/pressable-scale';
import { getSpaceKeyProps } from '../buttons/space-key';

type AnswerPressableProps = ComponentProps<typeof PressableScale> & { isSelected: boolean; onPress: () => void };

/** One of several answers, of which one can be chosen. */
export function AnswerPressable({ isSelected, onPress, ...props }: AnswerPressableProps) {
  function choose() {
    AppVibrations.triggerMediumVibration();
    onPress();
  }
  return (
    <PressableScale role="radio" aria-checked={isSelected} onPress={choose} {...getSpaceKeyProps(choose)} {...props} />
  );
}
