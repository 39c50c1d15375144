import type { EdgeInsets } from 'react-native-safe-area-context';

import { BOTTOM_BAR_HEIGHT } from '@/foundation/constants';
import { spacing } from '@/theme/spacing';

/** What the tab bar covers of a scene. Where the phone has no lower margin the bar brings its own. */
export const getTabBarHeight = ({ bottom }: EdgeInsets) => BOTTOM_BAR_HEIGHT + Math.max(bottom, spacing.s);
