import type { ComponentType } from 'react';

import { BugSvg, BulbSvg, PersonFeedbackSvg } from '@/artwork/drawings';
import type { DrawingProps } from '@/artwork/create-drawing';
import { allColors } from '@/theme/all-colors';
import { type ColorScheme, commonColor } from '@/theme/common-color';

export type CreationFeedbackType = 'bug' | 'feedback' | 'suggestion';

type CreationFeedbackEntry = {
  Icon: ComponentType<DrawingProps>;
  text: string;
  wrapperBackgroundColor: string;
  type: CreationFeedbackType;
};

export function creationFeedbackTypesList({ colorScheme }: { colorScheme: ColorScheme }): CreationFeedbackEntry[] {
  const { error, pro } = commonColor[colorScheme];
  return [
    { Icon: BugSvg, text: 'Report a bug', wrapperBackgroundColor: error.primary, type: 'bug' },
    {
      Icon: PersonFeedbackSvg,
      text: 'Share your feedback',
      wrapperBackgroundColor: pro.primary,
      type: 'feedback',
    },
    {
      Icon: BulbSvg,
      text: 'Suggest a feature',
      wrapperBackgroundColor: allColors.honeyOrange[500],
      type: 'suggestion',
    },
  ];
}
