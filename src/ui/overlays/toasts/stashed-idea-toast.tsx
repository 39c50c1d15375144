import { useState } from 'react';

import type { ToastRequest } from '@/foundation/overlay-requests';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { BaselineToast, type ToastTouches } from './baseline-toast';
import { ToastLine } from './toast-line';

const { stashedIdea } = COMMON_STRINGS.snackbar;

type StashedIdeaToastProps = ToastTouches & Pick<ToastRequest, 'stashName' | 'stashEmoji' | 'actionType'>;

/** Keeps its first name and emoji while it is on screen; the wording follows the newest request. */
export function StashedIdeaToast({ stashName, stashEmoji, actionType, ...touches }: StashedIdeaToastProps) {
  const { colorScheme } = useStyles();
  const [stash] = useState({ name: stashName, emoji: stashEmoji });
  // Some emoji are plain characters, which take the colour of the text.
  const emojiStyle = { fontSize: scaleToFontSettings(12), color: commonColor[colorScheme].text.primary };
  return (
    <BaselineToast {...touches}>
      <ToastLine
        icon={Boolean(stash.emoji) && <CorvaneText style={emojiStyle}>{stash.emoji}</CorvaneText>}
        indent={spacing.s}
        gap={spacing.xs}
        text={actionType === 'moved' ? stashedIdea.moved : stashedIdea.saved}
        boldText={stash.name}
      />
    </BaselineToast>
  );
}
