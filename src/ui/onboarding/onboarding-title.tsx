import { commonColor } from '@/theme/common-color';

import { CorvaneText } from '../corvane-text';
import { Entrance } from '../entrance';
import { FocusedHeading } from '../focused-heading';
import { useStyles } from '../use-styles';
import { TITLE_ANIMATION } from './content/setup-constants';

export function OnboardingTitle({ title }: { title: string }) {
  const { colorScheme } = useStyles();
  return (
    <Entrance from={TITLE_ANIMATION.from}>
      <FocusedHeading>
        <CorvaneText type="heading-32-extra-bold" style={{ color: commonColor[colorScheme].text.primary }}>
          {title}
        </CorvaneText>
      </FocusedHeading>
    </Entrance>
  );
}
