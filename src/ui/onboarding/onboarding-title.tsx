import { commonColor } from '@/theme/common-color';

import { CorvaneText } from '../corvane-text';
import { Entrance } from '../entrance';
import { useStyles } from '../use-styles';
import { TITLE_ANIMATION } from './content/setup-constants';

export function OnboardingTitle({ title }: { title: string }) {
  const { colorScheme } = useStyles();
  return (
    <Entrance from={TITLE_ANIMATION.from}>
      <CorvaneText role="heading" type="heading-32-extra-bold" style={{ color: commonColor[colorScheme].text.primary }}>
        {title}
      </CorvaneText>
    </Entrance>
  );
}
