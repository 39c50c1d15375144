import type { RecapItem } from '@corvane/contract/slide';
import { StyleSheet, View } from 'react-native';

import { CheckFullSvg, DashedLineSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { Entrance } from '@/ui/entrance';
import { HtmlText } from '@/ui/html/html-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

type SlideRecapSceneItemProps = { item: RecapItem; index: number; isLastItem: boolean };

/** One point: its picture or a check mark, its text, and a dashed line to the next. */
export function SlideRecapSceneItem({ item, index, isLastItem }: SlideRecapSceneItemProps) {
  const { colorScheme } = useStyles();
  const color = getBrandColor(colorScheme);
  return (
    <Entrance from={{ opacity: 0, translateY: -25 }} delay={300 * index} style={styles.row}>
      <View style={styles.left}>
        {item.image_url ? (
          <ImageWrapper source={item.image_url} contentFit="cover" style={styles.image} />
        ) : (
          <CheckFullSvg
            width={SLIDE_RECAP_SCENE_ITEM_CHECK_SIZE}
            height={SLIDE_RECAP_SCENE_ITEM_CHECK_SIZE}
            fill={color}
          />
        )}
        {(!item.image_url || !isLastItem) && (
          <View style={styles.line}>
            <DashedLineSvg height="100%" fill={color} style={styles.dashes} />
          </View>
        )}
      </View>
      <View style={styles.text}>
        <HtmlText htmlString={item.description_html} />
      </View>
    </Entrance>
  );
}

const getBrandColor = (colorScheme: ColorScheme) => commonColor[colorScheme].brand.primary;

const SLIDE_RECAP_SCENE_ITEM_CHECK_SIZE = 20;
const SLIDE_RECAP_SCENE_ITEM_CONTENT_WIDTH = screenWidth - 2 * spacing.xxl;
const SLIDE_RECAP_SCENE_ITEM_IMAGE_WIDTH = SLIDE_RECAP_SCENE_ITEM_CONTENT_WIDTH * 0.35;
const SLIDE_RECAP_SCENE_ITEM_IMAGE_HEIGHT = SLIDE_RECAP_SCENE_ITEM_IMAGE_WIDTH * 0.66;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 120 },
  left: { width: SLIDE_RECAP_SCENE_ITEM_IMAGE_WIDTH, alignItems: 'center', paddingTop: spacing.xs },
  image: {
    width: SLIDE_RECAP_SCENE_ITEM_IMAGE_WIDTH,
    height: SLIDE_RECAP_SCENE_ITEM_IMAGE_HEIGHT,
    borderRadius: borderRadius.medium,
  },
  line: { flex: 1, width: 1, marginTop: spacing.xxs, overflow: 'hidden' },
  /** As high as the text makes the row, not the other way round. */
  dashes: { position: 'absolute' },
  text: { flex: 1, marginLeft: spacing.s, paddingBottom: spacing.l },
});
