import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { BorderImage } from './border-image';
import type { PickImageItem, SelectedImage } from './picked-images';

const GRID_WIDTH = screenWidth - spacing.xl;
const TILE_WIDTH = GRID_WIDTH / 3 - spacing.xs;

type PickImagesListProps = {
  data: PickImageItem[];
  setSelectedImage: (image: SelectedImage) => void;
  /** Names the photographers. */
  showSubtitle?: boolean;
  verticalImages?: boolean;
  noDataText?: string;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A grid of pictures to choose from. */
export function PickImagesList({
  data,
  setSelectedImage,
  showSubtitle = false,
  verticalImages = false,
  noDataText,
  contentStyle,
}: PickImagesListProps) {
  const { styles } = useStyles(createStyleSheet);
  if (data.length === 0) return <NoImages text={noDataText} />;
  return (
    <View style={[styles.grid, contentStyle]}>
      {data.map(({ image, user }, index) => (
        <BorderImage
          key={`pick-images-item-${index}-${user}`}
          image={image}
          accessibilityLabel={PAGES_STRINGS['bv.IdeaQualityDrawer'].imageModal.picture(index + 1)}
          onImagePress={() => setSelectedImage({ image })}
          imageStyle={[styles.image, verticalImages && styles.verticalImage]}
          imageContainerStyle={styles.tile}
          subtitle={showSubtitle ? getSubtitle(user) : undefined}
          subtitleStyle={styles.subtitle}
        />
      ))}
    </View>
  );
}

const getSubtitle = (user?: string) => (user ? `${COMMON_STRINGS.photoBy} ${user}` : COMMON_STRINGS.unknown);

export function NoImages({ text }: { text?: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.empty}>
      {Boolean(text) && (
        <CorvaneText type="heading-18-semi-bold" style={styles.emptyText}>
          {text}
        </CorvaneText>
      )}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    grid: { flexDirection: 'row', flexWrap: 'wrap', width: GRID_WIDTH, alignSelf: 'center' },
    tile: { width: TILE_WIDTH, marginVertical: spacing.xs, marginHorizontal: spacing.xxs },
    image: { width: TILE_WIDTH, height: 70, marginBottom: spacing.xxs, borderRadius: 10 },
    verticalImage: { height: (TILE_WIDTH * 5) / 4 },
    subtitle: { color: text.disabled },
    empty: { width: '50%', alignSelf: 'center' },
    emptyText: { textAlign: 'center', color: text.secondary },
  });
};
