import { CoreHomeFeatureBanner } from '@corvane/core-components';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { SearchThickSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { useOperationKivoBanner } from '@/foundation/experiments/kivo-campaign';
import { navigateToPage } from '@/navigation/navigation';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { HitArea } from '@/ui/buttons/hit-area';
import { SCREEN_DIMENSION_SIZE_TYPE } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { HeartsContainer } from './hearts-container';
import { HOME_HEADER_PADDING_TOP, HOME_SCENE_STORIES_HORIZONTAL_SPACING } from './home-spacing';
import { StreakContainer } from './streak-container';

type HomeHeaderProps = { isSearchOpen: boolean; onOpenSearch: () => void };

export const HomeHeader = (props: HomeHeaderProps) => (
  <>
    <HeaderRow {...props} />
    {!props.isSearchOpen && <CampaignBanner />}
  </>
);

function CampaignBanner() {
  const banner = useOperationKivoBanner();
  if (!banner) return null;
  const { imageUrl, ...texts } = banner;
  const openProgramme = () => void navigateToPage({ pageName: 'bv.SolvexaDiscoveryPage' });
  return <CoreHomeFeatureBanner {...texts} image={imageUrl} onPress={openProgramme} />;
}

function HeaderRow({ isSearchOpen, onOpenSearch }: HomeHeaderProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <View style={styles.row}>
      <CorvaneText
        type={SCREEN_DIMENSION_SIZE_TYPE === 'small' ? 'heading-24-semi-bold' : 'heading-32-semi-bold'}
        role="heading"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.title, isSearchOpen && styles.hidden]}
      >
        {COMMON_STRINGS.stories}
      </CorvaneText>
      <StreakContainer />
      <HeartsContainer />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={HOME_TEXTS.search.open}
        activeOpacity={ACTIVE_OPACITY}
        hitSlop={10}
        onPress={onOpenSearch}
      >
        <HitArea slop={10} />
        <SearchThickSvg width={24} height={24} fill={commonColor[colorScheme].text.primary} />
      </TouchableOpacity>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      paddingTop: HOME_HEADER_PADDING_TOP,
      paddingBottom: spacing.m,
      paddingHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING,
    },
    title: { flex: 1, color: commonColor[colorScheme].text.primary },
    hidden: { opacity: 0 },
  });
