import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ArrowRightSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { navigateToAllStoriesPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectFewStories } from '@/store/stories/story-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

export function ViewAllStoriesFooter() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const stories = useAppSelector(selectFewStories);
  const onViewAllStoriesPress = () => void navigateToAllStoriesPage();
  return (
    <TouchableOpacity accessibilityRole="link" activeOpacity={1} onPress={onViewAllStoriesPress} style={styles.row}>
      <View style={styles.texts}>
        <CorvaneText type="heading-18-semi-bold" style={styles.title}>
          {COMMON_STRINGS.viewAllStories}
        </CorvaneText>
        <CorvaneText type="subtext-14-regular" style={styles.subtitle}>
          {COMMON_STRINGS.overTwoThousandStories}
        </CorvaneText>
        <View style={styles.view}>
          <ArrowRightSvg width={14} height={12} fill={commonColor[colorScheme].warning.text} />
          <CorvaneText type="subtext-14-semi-bold" style={styles.viewText}>
            {COMMON_STRINGS.view}
          </CorvaneText>
        </View>
      </View>
      <View style={styles.thumbnails}>
        {stories.map(({ id, image_url }) => (
          <View key={id} style={styles.thumbnail}>
            <ImageWrapper source={image_url} contentFit="cover" style={styles.picture} />
          </View>
        ))}
      </View>
    </TouchableOpacity>
  );
}

const OVERLAP = 32;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text, warning } = commonColor[colorScheme];
  return StyleSheet.create({
    row: {
      width: screenWidth,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: spacing.xxxl,
      paddingVertical: spacing.xl,
      backgroundColor: 'rgba(0, 0, 0, 0.05)',
    },
    texts: { flexShrink: 1 },
    title: { color: text.primary },
    subtitle: { color: hexToRgba(text.primary, 0.6) },
    view: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, marginTop: spacing.s },
    viewText: { color: warning.text },
    thumbnails: { flexDirection: 'row', marginLeft: OVERLAP },
    thumbnail: {
      width: 72,
      height: 72,
      marginLeft: -OVERLAP,
      borderWidth: 4,
      borderRadius: 36,
      borderColor: surfaces.surface,
      overflow: 'hidden',
    },
    picture: { width: 64, height: 64 },
  });
};
