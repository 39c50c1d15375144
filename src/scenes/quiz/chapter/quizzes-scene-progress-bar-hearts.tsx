/*
 * Draws a heart and an infinity sign side by side, which a screen reader announces as one labelled
 * image.
 */
import { StyleSheet, View } from 'react-native';

import { HeartSvg, InfinitySvg } from '@/artwork/drawings';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { useStyles } from '@/ui/use-styles';

/**
 * Grows in step with the screen's width and is worked out once, when the module loads: 24 on a
 * screen 393 wide, 20 on one 327.5 wide.
 */
const BADGE_SIZE = 24 * (SCREEN_DIMENSIONS_CONTROLLER.width / 393);

/** Mistakes cost nothing. */
export function QuizzesSceneProgressBarHearts() {
  const { colorScheme } = useStyles();
  const { pro, text } = commonColor[colorScheme];
  const size = { width: BADGE_SIZE, height: BADGE_SIZE };
  return (
    <View accessible role="img" aria-label={PAGES_STRINGS['bv.StoryPage'].unlimitedHearts} style={styles.badge}>
      <HeartSvg {...size} fill={pro.primary} />
      <InfinitySvg {...size} fill={text.primary} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { flexDirection: 'row', alignItems: 'center' } });
