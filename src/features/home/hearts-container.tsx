import { HeartSvg, InfinitySvg } from '@/artwork/drawings';
import { HOME_TEXTS } from '@/texts/pages/home';
import { commonColor } from '@/theme/common-color';
import { useRootTabsContext } from '@/ui/root-tabs/root-tabs-context';
import { useStyles } from '@/ui/use-styles';

import { HeaderCounter } from './header-counter';

const HEART_COLOR = '#237CAE';

/** Hearts never run out. */
export function HeartsContainer() {
  const { colorScheme } = useStyles();
  const { topSheetRef } = useRootTabsContext();
  return (
    <HeaderCounter
      icon={<HeartSvg width={24} height={24} fill={HEART_COLOR} />}
      accessibilityLabel={HOME_TEXTS.heartsCounter}
      onPress={() => topSheetRef.current?.show({ content: 'hearts-container' })}
    >
      <InfinitySvg width={24} height={24} fill={commonColor[colorScheme].text.secondary} />
    </HeaderCounter>
  );
}
