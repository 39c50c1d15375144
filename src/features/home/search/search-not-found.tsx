import { StyleSheet, View } from 'react-native';

import { CaretRightSvg, MascotStoriesNotFoundSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { navigateToAllStoriesPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectFewStories } from '@/store/stories/story-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { SearchMessage } from './search-message';

/** Nothing was found: the way to all stories. */
export function SearchNotFound() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const stories = useAppSelector(selectFewStories);
  return (
    <SearchMessage
      Drawing={MascotStoriesNotFoundSvg}
      title={HOME_TEXTS.search.notFoundTitle}
      hint={HOME_TEXTS.search.notFoundHint}
    >
      <PressableScale onPress={() => void navigateToAllStoriesPage()} style={styles.button}>
        <View style={styles.pictures}>
          {stories.map(({ id, image_url }) => (
            <ImageWrapper key={id} source={image_url} contentFit="cover" style={styles.picture} />
          ))}
        </View>
        <CorvaneText type="heading-16-semi-bold" style={styles.text}>
          {COMMON_STRINGS.viewAllStories}
        </CorvaneText>
        <CaretRightSvg width={16} height={16} fill={commonColor[colorScheme].text.primary} />
      </PressableScale>
    </SearchMessage>
  );
}

const PICTURE_SIZE = 32;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    button: {
      width: 0.7 * screenWidth,
      height: 64,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      borderRadius: borderRadius.medium,
      backgroundColor: surfaces.underground,
    },
    pictures: { flexDirection: 'row', paddingLeft: PICTURE_SIZE / 2 },
    picture: {
      width: PICTURE_SIZE,
      height: PICTURE_SIZE,
      marginLeft: -PICTURE_SIZE / 2,
      borderRadius: PICTURE_SIZE / 2,
    },
    text: { color: text.primary },
  });
};
